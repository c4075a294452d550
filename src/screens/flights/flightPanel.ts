import { StyleSheet } from 'react-native'

import { colorPalette, normalize } from '@/ui/theme'

/** Shared by the flight card and its placeholder. */
export const { flightPanel } = StyleSheet.create({
  flightPanel: {
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    boxShadow: '0 2px 8px rgba(2, 29, 73, 0.08)',
    marginBottom: normalize(12),
    marginHorizontal: normalize(16),
    padding: 15,
  },
})
