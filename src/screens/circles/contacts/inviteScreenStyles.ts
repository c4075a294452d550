import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** Shared by the invitation screens of circles and trips. */
export const inviteScreenStyles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: normalize(56),
    justifyContent: 'space-between',
    paddingHorizontal: normalize(12),
  },
  heading: { fontWeight: '700', textAlign: 'center' },
  description: { color: colorPalette.black[500], marginTop: normalize(8), textAlign: 'center' },
  footer: {
    backgroundColor: colorPalette.white,
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
})
