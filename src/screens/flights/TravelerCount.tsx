import userDark from '@assets/marks/user-dark.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { useAppSelector } from '@/services/store/hooks'
import { counted } from '@/services/utils/texts'
import { getTotalTravellersForFlights } from '@/services/utils/travellers'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export const TravelerCount = () => {
  const travelers = useAppSelector(({ flights }) => getTotalTravellersForFlights(flights.payload))
  return (
    <View accessible aria-label={counted(travelers, 'traveler')} role="img" style={styles.travelers}>
      <Image source={userDark} style={styles.mark} />
      <Text body_1>{travelers}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  travelers: { alignItems: 'center', flexDirection: 'row', gap: 3 },
  mark: { height: normalize(14), width: normalize(14) },
})
