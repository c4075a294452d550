import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import type { CarVehicle } from '@/services/records/cars'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { InfoPill } from '../InfoPill'

export const CarSummary = ({ car }: { car: Partial<CarVehicle> }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <InfoPill text={car.Class} />
      <View>
        <Text h5 style={checkoutStyles.bold}>
          {car.Name}
        </Text>
        <Text body_2 style={checkoutStyles.quiet}>
          or similar
        </Text>
      </View>
      {car.Operator?.Logo ? (
        <Image
          accessibilityLabel={car.Operator.Name}
          contentFit="contain"
          contentPosition="left"
          source={car.Operator.Logo}
          style={styles.logo}
        />
      ) : null}
    </View>
    <Image contentFit="contain" source={car.Logo} style={styles.picture} />
  </View>
)

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  texts: { flex: 1, gap: normalize(10) },
  logo: { height: normalize(27), width: normalize(73) },
  picture: { height: normalize(86), width: normalize(140) },
})
