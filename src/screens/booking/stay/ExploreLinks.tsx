import activities from '@assets/marks/ActivityActive.png'
import plane from '@assets/marks/airplaneActive.png'
import car from '@assets/marks/CarActive.png'
import { Image, Pressable, StyleSheet, View } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import { useProfile } from '@/services/contexts/useProfile'
import { ProductTab } from '@/services/records/routes'
import { getOnlyFirstName } from '@/services/utils/texts'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'

const linksFor = (cityName: string) =>
  [
    { tab: ProductTab.Cars, picture: car, title: 'Rent a car', text: 'Hundreds of cars and 24/7 customer service' },
    {
      tab: ProductTab.Activities,
      picture: activities,
      title: 'Find things to do',
      text: `Experience the best of ${cityName} with attractions, tours, activities, and more`,
    },
    {
      tab: ProductTab.Flights,
      picture: plane,
      title: 'Book a flight',
      text: 'Compare thousands of flights, all with no hidden fees',
    },
  ] as const

export const ExploreLinks = ({ cityName, isOwnBooking }: { cityName: string; isOwnBooking: boolean }) => {
  const { userProfile } = useProfile()
  return (
    <View style={checkoutStyles.section}>
      {isOwnBooking ? (
        <Text h4 role="heading" style={checkoutStyles.heading}>
          {`Congrats, ${getOnlyFirstName(userProfile.firstName) || 'Traveler'}!`}
        </Text>
      ) : null}
      {linksFor(cityName).map(({ tab, picture, title, text }, index) => (
        <Pressable
          key={tab}
          // A new stack: returning to the search further down would close the booking's page.
          onPress={() => pushScreen('ExploreStack', { screen: 'ExploreSearch', params: { tab } })}
          role="link"
          style={[styles.link, index > 0 && styles.apart]}
        >
          <Image source={picture} style={styles.picture} />
          <View style={styles.texts}>
            <Text h6 style={checkoutStyles.bold}>
              {title}
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              {text}
            </Text>
          </View>
        </Pressable>
      ))}
      <View style={styles.note}>
        <Icon color={colorPalette.black[500]} name="InfoCircle" size={normalize(20)} />
        <Text body_2 style={[checkoutStyles.quiet, styles.texts]}>
          {'The prices shown are estimates that may vary.\nThe final amount will be shown when you book.'}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', flexDirection: 'row', gap: normalize(14), paddingVertical: normalize(14) },
  apart: { borderTopColor: colorPalette.black[300], borderTopWidth: 1 },
  picture: { height: normalize(32), resizeMode: 'contain', width: normalize(32) },
  texts: { flex: 1, gap: normalize(2) },
  note: { flexDirection: 'row', gap: normalize(10), marginTop: normalize(8) },
})
