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
  <View>
    <Input error={Boolean(errorText)} errorText={errorText} onChange={setName} placeholder={placeholder} value={name} />
    <Text body_2 style={[styles.count, name.length > LONGEST_NAME && styles.tooLong]}>
      {`${name.length}/${LONGEST_NAME}`}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  count: { color: colorPalette.black[500], marginTop: normalize(6), textAlign: 'right' },
  tooLong: { color: colorPalette.error[900] },
})
