/*
 * Lists what a given rate of a car covers, followed by what it leaves out. The caller chooses the
 * rate type here, and the row is shared with the rate sheet.
 */
import closeCircle from '@assets/marks/close-circle.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { CarVehicle } from '@/services/records/cars'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { type RateType, rateContent } from './carRates'

type RowProps = { text: string; isIncluded: boolean }

/**
 * `accessible` joins mark and text into one element, so a screen reader tells whether the text is
 * included along with it.
 */
export const RateRow = ({ text, isIncluded }: RowProps) => (
  <View accessible style={styles.row}>
    {isIncluded ? (
      <Icon accessibilityLabel="Included" color={colorPalette.orange[900]} name="RadioChecked" size={normalize(24)} />
    ) : (
      <Image accessibilityLabel="Not included" source={closeCircle} style={styles.cross} />
    )}
    <Text body_1 style={[styles.text, !isIncluded && styles.quiet]}>
      {text}
    </Text>
  </View>
)

type Props = { car: Partial<Pick<CarVehicle, 'BasicList' | 'InclusiveList'>>; rateType: RateType }

export const RateList = ({ car, rateType }: Props) => {
  // For type "I" the second list is empty and no crosses appear. For any other type, the inclusive
  // extras follow the basic texts as crossed rows.
  const { included, excluded } = rateContent(car, rateType)
  return (
    <View style={styles.list}>
      {included.map(text => (
        <RateRow isIncluded key={text} text={text} />
      ))}
      {excluded.map(text => (
        <RateRow isIncluded={false} key={text} text={text} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: normalize(10) },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  cross: { height: normalize(28), width: normalize(28) },
  text: { flex: 1 },
  quiet: { color: colorPalette.black[500] },
})
