import { StyleSheet, View } from 'react-native'

import { Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { LONGEST_NAME } from './circleNameRules'

type Props = {
  name: string
  setName: (name: string) => void
  mistake: string | undefined
  editable?: boolean
  onBlur?: () => void
  onSubmit?: () => void
}

/** Takes a circle's name, and counts its letters. Blanks around it go when the field is left. */
export const CircleNameInput = ({ name, setName, mistake, editable, onBlur, onSubmit }: Props) => (
  <View>
    <Input
      editable={editable}
      error={Boolean(mistake)}
      errorText={mistake}
      onBlur={() => {
        setName(name.trim())
        onBlur?.()
      }}
      onChange={setName}
      onSubmitEditing={onSubmit}
      placeholder="Circle name (ex: My family)"
      value={name}
    />
    <Text style={styles.count}>{`${name.trim().length}/${LONGEST_NAME}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  count: { color: colorPalette.black[500], fontSize: normalize(12), marginTop: normalize(4), textAlign: 'right' },
})
