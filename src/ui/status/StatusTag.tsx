import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

const filled = (color: string): { pill: ViewStyle; label: TextStyle } => ({
  pill: { backgroundColor: color, borderColor: color },
  label: { color: colorPalette.white },
})

// If several flags are set, the last in this order wins.
const looks = {
  outline: {
    pill: { backgroundColor: colorPalette.white, borderColor: colorPalette.navyBlue[900] },
    label: { color: colorPalette.navyBlue[900] },
  },
  warning: filled(colorPalette.yellow[900]),
  error: filled(colorPalette.orange[900]),
  success: filled(colorPalette.success[900]),
  blue: filled(colorPalette.navyBlue[900]),
  lightBlue: filled(colorPalette.info[900]),
  gray: filled(colorPalette.black[500]),
}

type LookName = keyof typeof looks
const lookNames = Object.keys(looks) as LookName[]

type StatusTagProps = { label?: string; icon?: ReactNode } & { [look in LookName]?: boolean }

export const StatusTag = ({ label, icon, ...flags }: StatusTagProps) => {
  const chosen = lookNames.findLast(name => flags[name])
  const look = chosen && looks[chosen]
  return (
    <View accessible={false} style={[styles.pill, look?.pill]}>
      {icon ? <View style={styles.icon}>{icon}</View> : null}
      <Text body_3 style={[styles.label, look?.label]}>
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderColor: colorPalette.cyan[500],
    borderRadius: 100,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: normalize(15),
    paddingVertical: normalize(3),
  },
  icon: { marginLeft: 3, marginRight: 3 + normalize(3) },
  label: { color: colorPalette.cyan[900], fontWeight: '600' },
})
