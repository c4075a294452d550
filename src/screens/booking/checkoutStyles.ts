import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** Shared by all checkouts and booking pages: white sections on a grey page. */
export const checkoutStyles = StyleSheet.create({
  page: { backgroundColor: colorPalette.black[200], flex: 1 },
  content: { gap: normalize(12), paddingBottom: normalize(24) },
  section: { backgroundColor: colorPalette.white, paddingHorizontal: normalize(16), paddingVertical: normalize(20) },
  heading: { fontWeight: '700' },
  bold: { fontWeight: '700' },
  quiet: { color: colorPalette.black[500] },
  link: { color: colorPalette.cyan[900] },
  required: { color: colorPalette.error[900] },
  refund: { color: colorPalette.success[800], fontWeight: '700' },
  rule: { backgroundColor: colorPalette.black[300], height: 1, marginVertical: normalize(16) },
})
