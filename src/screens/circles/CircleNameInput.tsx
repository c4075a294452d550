import { StyleSheet, View } from 'react-native'

import { Input, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { MAX_NAME_LENGTH } from './circleNameRules'

type Props = {
  name: string
  setName: (name: string) => void
  error: string | undefined
  editable?: boolean
  onBlur?: () => void
  onSubmit?: () => void
}

/** Trims the name on blur. */
export const CircleNameInput = ({ name, setName, error, editable, onBlur, onSubmit }: Props) => (
  <View>
    <Input
      editable={editable}
      error={Boolean(error)}
      errorText={error}
      onBlur={() => {
        setName(name.trim())
        onBlur?.()
      }}
      onChange={setName}
      onSubmitEditing={onSubmit}
      placeholder="Circle name (ex: My family)"
      value={name}
    />
    <Text style={styles.count}>{`${name.trim().length}/${MAX_NAME_LENGTH}`}</Text>
  </View>
)

const styles = StyleSheet.create({
  count: { color: colorPalette.black[500], fontSize: normalize(12), marginTop: normalize(4), textAlign: 'right' },
})
