import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

/** Pages that describe an offer at length. */
export const aboutHotelStyles = StyleSheet.create({
  wrapper: { paddingHorizontal: normalize(15) },
  title: { fontSize: normalize(28), fontWeight: '700', lineHeight: normalize(36) },
})

/** Rows of what an offer includes or has nearby. */
export const hotelInfoListStyles = StyleSheet.create({
  amenitiesFlex: { alignItems: 'center', flexDirection: 'row', gap: normalize(10), marginBottom: normalize(12) },
  nearByLocationText: { flexShrink: 1, fontSize: normalize(16), fontWeight: '400', lineHeight: normalize(24) },
})
