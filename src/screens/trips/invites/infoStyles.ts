import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** Shared by the invitation flow's modals. */
export const infoStyles = StyleSheet.create({
  lamp: { height: normalize(50), width: normalize(50) },
  title: { marginVertical: normalize(12), textAlign: 'center' },
  bold: { fontWeight: '700' },
  text: { color: colorPalette.black[500], marginBottom: normalize(14), textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: normalize(12) },
})
