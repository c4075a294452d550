import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

export const overviewStyles = StyleSheet.create({
  figures: { color: colorPalette.black[500], fontWeight: '700' },
  bold: { fontWeight: '700' },
  row: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  text: { flex: 1 },
  explained: { borderColor: colorPalette.info[900], borderWidth: 1 },
  longLabel: { fontSize: normalize(16) },
  picture: { height: normalize(44), width: normalize(44) },
})
