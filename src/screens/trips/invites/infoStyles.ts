import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** The look of the cards that explain or ask something on the way through a trip's invitations. */
export const infoStyles = StyleSheet.create({
  lamp: { height: 50, width: 50 },
  title: { fontWeight: '700', marginVertical: normalize(12), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginBottom: normalize(14), textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: normalize(12) },
})
