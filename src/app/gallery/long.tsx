import { ScrollView, StyleSheet, View } from 'react-native'

import {
  AvatarWithName,
  AvatarWithSubHeader,
  Button,
  Checkbox,
  Dropdown,
  Input,
  InputPhone,
  Notification,
  PasswordInput,
  RadioButton,
  StatusTag,
  Tabs,
  Tag,
} from '@/ui'
import { Icon } from '@/ui/icon'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { NeedHelpContactAgent } from '@/ui/tiles/NeedHelpContactAgent'
import { SquaredIconCard } from '@/ui/tiles/SquaredIconCard'

const nothing = () => undefined
const name = 'Maximiliane Wolfeschlegelsteinhausen-Bergerdorff'
const sentence = 'Everybody who has been invited to this trip can see the plan, vote on stays and book their own room.'

/** The kit's components with texts longer than planned. */
export default function Page() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Button text={sentence} />
      <Button fullWidth icon={<Icon color="white" name="Send" size={20} />} text={sentence} />
      <View style={styles.row}>
        <Button fullWidthRow text="Decline the invitation" type="secondary" />
        <Button fullWidthRow text="Accept the invitation" />
      </View>
      <Input
        errorText={sentence}
        icon="Search"
        iconRight={<Icon name="ArrowDown" size={20} />}
        touched
        value={sentence}
        error
      />
      <PasswordInput errorText={sentence} value={sentence} />
      <InputPhone errorText={sentence} initialValue="+4915112345678" touched />
      <Dropdown onChange={nothing} options={[{ label: sentence, value: '1' }]} value="1" />
      <Checkbox label={sentence} />
      <RadioButton label={sentence} />
      <View style={styles.row}>
        <AvatarWithName name={name} role="Planner of everything" status="Checked" />
        <AvatarWithName name="Ann" status="Pending" />
      </View>
      <AvatarWithSubHeader
        email="maximiliane.wolfeschlegelsteinhausen@example.com"
        fullName={name}
        subHeader="Friend"
      />
      <StatusTag label={sentence} />
      <Tag active count={12} label={sentence} />
      <View style={styles.strip}>
        <Tabs
          activeTabId={1}
          onTabItemPress={nothing}
          tabs={[
            { id: 1, label: 'UPCOMING (128)' },
            { id: 2, label: 'PAST' },
            { id: 3, label: 'INVITATIONS (14)' },
          ]}
        />
      </View>
      <ItemCounter count={12} max={20} onPressMinus={nothing} onPressPlus={nothing} subTitle={sentence} title={name} />
      <View style={styles.row}>
        <SquaredIconCard icon="Plane" onPress={nothing} text="Flugverbindungen" />
        <SquaredIconCard icon="CarExplore" onPress={nothing} text="Cars" />
      </View>
      <NeedHelpContactAgent compact />
      <Notification
        catgory="CIRCLE"
        createdAt="2020-01-01T00:00:00.000Z"
        description={sentence}
        iconName="CIRCLE"
        isInvite
        seen={false}
        text={`${name} invites you to the Circle ${name}`}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: 14, padding: 16 },
  row: { flexDirection: 'row', gap: 8 },
  strip: { height: 44 },
})
