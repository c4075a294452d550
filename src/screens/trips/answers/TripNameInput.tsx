import { StyleSheet, View } from 'react-native'

import { Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const SHORTEST_NAME = 3
const LONGEST_NAME = 50

const TOO_LONG = `Trip Name cannot exceed ${LONGEST_NAME} characters.`
const TOO_SHORT = `Trip Name must be at least ${SHORTEST_NAME} characters long.`

/** The error of a trip's name, or "". */
export const tripNameError = (name: string) => {
  if (name.length > LONGEST_NAME) return TOO_LONG
  return name.length < SHORTEST_NAME ? TOO_SHORT : ''
}

/** For new trips: surrounding blanks don't count towards the minimum length. */
export const newTripNameError = (name: string) => tripNameError(name) || tripNameError(name.trim())

type Props = { name: string; setName: (name: string) => void; placeholder?: string; error: string }

export const TripNameInput = ({ name, setName, placeholder = 'Trip name', error }: Props) => (
  <View style={styles.field}>
    <Input error={Boolean(error)} errorText={error} onChange={setName} placeholder={placeholder} value={name} />
    <Text body_2 style={[styles.count, name.length > LONGEST_NAME && styles.tooLong]}>
      {`${name.length}/${LONGEST_NAME}`}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  // Room for the error line, which is beside the counter.
  field: { minHeight: normalize(70) },
  count: { color: colorPalette.black[500], position: 'absolute', right: 0, top: normalize(45) + normalize(4) },
  tooLong: { color: colorPalette.error[900] },
})
