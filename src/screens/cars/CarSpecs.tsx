/*
 * Turns the known facts of a car into small columns, each a picture above its text. Missing, zero
 * and false values are left out, so the number of columns varies from car to car.
 */
import airCondition from '@assets/marks/air-condition.png'
import doors from '@assets/marks/doors.png'
import seats from '@assets/marks/seats.png'
import speedometer from '@assets/marks/speedometer.png'
import suitcase from '@assets/marks/suitcase.png'
import transmission from '@assets/marks/transmission.png'
import { Image, type ImageSource } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { CarVehicle } from '@/services/records/cars'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { transmissionText } from './carOffers'

type Props = {
  item: Partial<CarVehicle>
  /** "4 doors" and "5 seats" instead of the numbers alone. */
  withUnits?: boolean
}

/**
 * The name is both the React key and the picture's label for screen readers, so it must be unique.
 */
type Spec = [name: string, mark: ImageSource | number | string, text: number | string | false | undefined]

/** Returns the entries without a container; the caller lays them out in a row. */
export const CarSpecs = ({ item, withUnits = false }: Props) => {
  const { Doors, Passengers, Luggage, Transmission, HasAirCondition, carSpecs } = item
  // With units, 4 becomes "4 doors". A count of 0 passes through unchanged, because "0 doors"
  // would be a non-empty text and would escape the filter below.
  const counted = (count: number | undefined, unit: string) => (withUnits && count ? `${count} ${unit}` : count)
  const specs: Spec[] = [
    ['Doors', doors, counted(Doors, 'doors')],
    ['Seats', seats, counted(Passengers, 'seats')],
    ['Suitcases', suitcase, Luggage],
    ['Transmission', transmission, Transmission && transmissionText(Transmission)],
    ['Air conditioning', airCondition, HasAirCondition && 'A/C'],
    ['Mileage', speedometer, carSpecs?.speedometer],
  ]
  // A falsy text drops the whole entry, picture included.
  return specs.map(([name, mark, text]) =>
    text ? (
      <View key={name} style={styles.spec}>
        <Image accessibilityLabel={name} source={mark} style={styles.mark} />
        <Text body_2>{text}</Text>
      </View>
    ) : null,
  )
}

const styles = StyleSheet.create({
  spec: { alignItems: 'center', gap: 4 },
  mark: { height: normalize(20), width: normalize(20) },
})
