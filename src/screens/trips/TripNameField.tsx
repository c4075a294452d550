import { StyleSheet, View } from 'react-native'

import { Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const LONGEST_NAME = 50

/** What is wrong with a trip's name, or "". */
export const tripNameError = (name: string) => {
  if (name.length < 3) return 'Trip Name must be at least 3 characters long.'
  return name.length > LONGEST_NAME ? `Trip Name cannot exceed ${LONGEST_NAME} characters.` : ''
}

type Props = { name: string; setName: (name: string) => void; placeholder: string; errorText: string }

export const TripNameField = ({ name, setName, placeholder, errorText }: Props) => (
  <View style={styles.field}>
    <Input error={Boolean(errorText)} errorText={errorText} onChange={setName} placeholder={placeholder} value={name} />
    <Text body_2 style={[styles.count, name.length > LONGEST_NAME && styles.tooLong]}>
      {`${name.length}/${LONGEST_NAME}`}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  // The count stands beside the error line, so that nothing moves when that appears.
  field: { minHeight: normalize(69) },
  count: { color: colorPalette.black[500], position: 'absolute', right: 0, top: normalize(49) },
  tooLong: { color: colorPalette.error[900] },
})
