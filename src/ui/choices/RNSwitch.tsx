import switchOff from '@assets/marks/switch3X.png'
import switchOn from '@assets/marks/switchActive3X.png'
import { Image, Pressable, StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme/normalize'

type RNSwitchProps = {
  checked?: boolean
  onChange?: (checked: boolean) => void
  'aria-label'?: string
}

export const RNSwitch = ({ checked = false, onChange, 'aria-label': ariaLabel }: RNSwitchProps) => (
  <Pressable
    aria-checked={checked}
    aria-label={ariaLabel}
    onPress={() => onChange?.(!checked)}
    role="switch"
    style={styles.switch}
  >
    <Image source={checked ? switchOn : switchOff} style={styles.switch} />
  </Pressable>
)

const styles = StyleSheet.create({
  switch: { height: normalize(32), width: normalize(52) },
})
