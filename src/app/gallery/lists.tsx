import stays from '@assets/marks/Icon-stays.png'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { FlashList } from '@/platform/longList'
import { type UserNotification, UserNotificationType } from '@/services/records/social'
import { Button } from '@/ui/button/Button'
import { HyperLink } from '@/ui/links/HyperLink'
import { Notification, type NotificationProps } from '@/ui/notification/Notification'
import { ModalPopUp } from '@/ui/popups/ModalPopUp'
import { Divider } from '@/ui/progress/Divider'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { PaginatedDots } from '@/ui/progress/PaginatedDots'
import { PaginatedNumbers } from '@/ui/progress/PaginatedNumbers'
import { ProgressBar } from '@/ui/progress/ProgressBar'
import { ProgressivePaginatedDots } from '@/ui/progress/ProgressivePaginatedDots'
import { StarRating } from '@/ui/ratings/StarRating'
import { Stars } from '@/ui/ratings/Stars'
import { Tag } from '@/ui/tabs/Tag'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme'
import { NeedHelpContactAgent } from '@/ui/tiles/NeedHelpContactAgent'
import { SquaredIconCard } from '@/ui/tiles/SquaredIconCard'

const now = Date.now()
const ago = (minutes: number) => new Date(now - minutes * 60_000).toISOString()
const nudge = (NudgeType: UserNotification['Data']['NudgeType']) => ({ Data: { NudgeType } })

const alerts: Omit<NotificationProps, 'createdAt' | 'seen'>[] = [
  {
    catgory: 'CIRCLE',
    iconName: 'CIRCLE',
    isInvite: true,
    text: (
      <Text body_2>
        <Text className="font-bold">Anna Berg</Text> invites you to the Circle{' '}
        <Text className="font-bold">Hiking friends</Text>
      </Text>
    ),
  },
  {
    acitionType: 1,
    catgory: 'CIRCLE',
    iconName: 'CIRCLE',
    isInvite: true,
    text: 'Tom Okafor invites you to the Circle Book club',
  },
  { catgory: 'TRIP', iconName: 'TRIP', isInvite: true, text: 'Maria Silva invites you to the trip Lisbon in January' },
  {
    catgory: 'TRIP',
    iconName: 'WISHLIST',
    text: 'Three new stays are on the wishlist',
    type: UserNotificationType.TRIP_LIST_NEW_ITEM,
  },
  {
    catgory: 'TRIP',
    description: 'Everybody has voted',
    iconName: 'TRIP',
    text: 'The group plan is ready',
    type: UserNotificationType.TRIP_GROUP_PLAN_READY,
  },
  {
    catgory: 'NUDGE',
    iconName: 'NUDGE',
    notification: nudge('plan'),
    text: 'Anna nudges you to look at the group plan',
    type: UserNotificationType.TRIP_NUDGE,
  },
  {
    catgory: 'NUDGE',
    iconName: 'NUDGE',
    notification: nudge('vote'),
    text: 'Anna nudges you to vote',
    type: UserNotificationType.TRIP_NUDGE,
  },
  { catgory: 'OTHERS', text: 'Welcome to Wenlow' },
]

const Parts = ({ onPress }: { onPress: (action: string) => void }) => {
  const [page, setPage] = useState(0)
  const [count, setCount] = useState(1)
  const [isChosen, setIsChosen] = useState(false)
  const [stars, setStars] = useState(3)
  const [card, setCard] = useState('')
  const toggle = () => setIsChosen(!isChosen)
  return (
    <View style={styles.parts}>
      <View style={styles.row}>
        <Tag active={isChosen} count={12} label="HOTELS" onPress={toggle} />
        <Tag active={!isChosen} label="BED AND BREAKFAST" onPress={toggle} />
        <Tag active={isChosen} count={3} filter label="PRIVATE VILLA" onPress={toggle} />
        <Tag active={!isChosen} filter label="Pool" onPress={toggle} />
      </View>
      <View style={styles.row}>
        {[0, 1, 2, 3, 4, 5].map(quantity => (
          <StarRating key={quantity} active={quantity === stars} count={7} onPress={setStars} starQuantity={quantity} />
        ))}
      </View>
      <View style={styles.row}>
        <Stars style={styles.star} times={4} />
        <Stars inactive style={styles.star} times={1} />
      </View>
      <View style={[styles.row, styles.apart]}>
        <SquaredIconCard img={stays} onPress={() => onPress('Stays')} text="Stays" />
        <SquaredIconCard icon="Plane" onPress={() => onPress('Flights')} text="Flights" />
        <SquaredIconCard icon="ActivitiesExplore" onPress={() => onPress('Activities')} text="Activities" />
        <SquaredIconCard icon="CarExplore" onPress={() => onPress('Cars')} text="Cars" />
      </View>
      <ItemCounter
        count={count}
        max={4}
        min={1}
        onPressMinus={() => setCount(count - 1)}
        onPressPlus={() => setCount(count + 1)}
        subTitle="Ages 18 and older"
        title="Adults"
      />
      <Carousel onPage={setPage} page={page}>
        {['First', 'Second', 'Third'].map(name => (
          <Button key={name} fullWidth onPress={() => onPress(name)} text={`${name} card`} type="secondary" />
        ))}
      </Carousel>
      <Divider />
      <NeedHelpContactAgent />
      <NeedHelpContactAgent compact />
      <Divider />
      <ProgressBar filled={45} />
      <ProgressivePaginatedDots activePage={1} pages={[0, 1, 2]} />
      <View style={styles.picture}>
        <PaginatedDots activePage={1} overImage pages={[0, 1, 2, 3]} small />
        <PaginatedDots activePage={1} pages={[0, 1, 2, 3]} />
        <PaginatedDots multipleActivePages={[1, 2]} pages={[1, 2, 3, 4]} />
        <PaginatedNumbers activePage={0} pagesCount={12} />
      </View>
      <HyperLink
        pressedColor={colorPalette.cyan[900]}
        text="Read our privacy policy"
        type="link"
        url="https://example.com"
      />
      <Button onPress={() => setCard('circle')} text="Announcement" type="secondary" />
      <Button onPress={() => setCard('home')} text="Announcement at home" type="secondary" />
      <ModalPopUp
        bottomTitle="Start planning your first trip together!"
        bottomTitleDesc={card === 'home' ? 'yes' : ''}
        circleImgName={card}
        isModalVisible={card !== ''}
        primaryButtonNavigate={() => onPress('Navigated')}
        primaryButtonText="Let’s go"
        setModalVisible={() => setCard('')}
        title={card === 'home' ? 'Welcome!' : 'Your Circle has been created!'}
        titleDesc={card === 'home' ? 'Plan, vote and book together.' : undefined}
      />
    </View>
  )
}

const rows = Array.from({ length: 1000 }, (_, index) => index)

export default function Page() {
  const [pressed, setPressed] = useState('')
  return (
    <View style={styles.page}>
      <Text body_3 testID="pressed">{`Pressed: ${pressed}`}</Text>
      <FlashList
        ListHeaderComponent={<Parts onPress={setPressed} />}
        data={rows}
        renderItem={({ item }) => {
          const alert = alerts[item % alerts.length]
          return alert ? (
            <Notification
              {...alert}
              border={item % 5 === 0}
              createdAt={ago(item * item * 7)}
              handlePress={action => setPressed(`${action} ${item}`)}
              seen={item % 3 === 2}
            />
          ) : null
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  parts: { gap: 18, padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  apart: { justifyContent: 'space-between' },
  star: { height: 18, width: 18 },
  picture: { backgroundColor: colorPalette.navyBlue[400], gap: 12, padding: 12 },
})
