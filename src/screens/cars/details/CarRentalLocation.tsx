/*
 * Shows the rental company, the addresses and times of the rental and general advice for the
 * pick-up. What it shows of the booking comes ready for display in the route params, so it neither
 * reads the store nor sends a request. Pressing a copy button in RentalPlaces calls copyAddress,
 * which reports the outcome to the user.
 */
import tickCircle from '@assets/marks/tick-circle.png'
import { Image } from 'expo-image'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { copyText } from '@/platform/clipboard'
import type { ScreenOf } from '@/platform/screenOf'
import type { CarVehicle } from '@/services/records/cars'
import { showFailure } from '@/services/utils/failure'
import { HeaderStack, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

import { type RentalPlace, RentalPlaces } from './RentalPlaces'

/**
 * Matches what CarDetails passes: its places object plus the Operator. A field renamed here has to
 * be renamed there too.
 */
type Params = {
  Pickup: RentalPlace
  Dropoff: RentalPlace
  Operator: CarVehicle['Operator']
  IsDifferentDropOff?: boolean
}

/**
 * Handed to showDone as a component and not as an element. It may use styles, declared further
 * down, because it renders only after the module has run.
 */
const Tick = () => <Image source={tickCircle} style={styles.tick} />

/**
 * showFailure is the second argument of then, so it receives a rejected copyText but not an error
 * raised by showDone. void drops the promise, since the press handler has nothing to wait for.
 */
const copyAddress = (address: string) =>
  void copyText(address).then(() => showDone({ props: { leftIcon: Tick }, text1: 'Address copied' }), showFailure)

export const CarRentalLocation: ScreenOf<Params> = ({ route: { params } }) => {
  // With Operator taken out, the rest has exactly the props that RentalPlaces needs and can be
  // spread into it.
  const { Operator, ...places } = params
  // Added to the bottom padding so that the last lines can scroll clear of the system area: an
  // inset of 34 and a scaled 24 give 58.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.page}>
      <HeaderStack headerName="Car Rental Location" />
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom + normalize(24) }}
        showsVerticalScrollIndicator={false}
      >
        <View style={[styles.section, styles.ruled]}>
          <Text h5 role="heading" style={styles.bold}>
            Rental Company
          </Text>
          <View style={styles.company}>
            <Text h6_1 style={styles.name}>
              {Operator.Name}
            </Text>
            <Image contentFit="contain" source={Operator.Logo} style={styles.logo} />
          </View>
        </View>
        <View style={[styles.section, styles.ruled]}>
          <RentalPlaces {...places} onCopy={copyAddress} />
        </View>
        <View style={styles.section}>
          <Text h5 role="heading" style={styles.bold}>
            Pick-up instructions
          </Text>
          <Text body_1>
            {
              "When picking up the rental car, make sure to bring all necessary documents. This typically includes a valid driver's license, credit card for payment and security deposit, and any additional identification required by the rental company."
            }
          </Text>
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  section: { gap: normalize(14), marginHorizontal: normalize(16), paddingVertical: normalize(20) },
  ruled: { borderBottomColor: colorPalette.black[300], borderBottomWidth: 1 },
  bold: { fontWeight: '700' },
  company: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  name: { flex: 1 },
  logo: { height: normalize(30), width: normalize(80) },
  tick: { height: 24, width: 24 },
})
