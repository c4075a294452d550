import { StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme'

/** Styles of description pages, also for activities. */
export const aboutHotelStyles = StyleSheet.create({
  wrapper: { paddingHorizontal: normalize(15) },
  title: { fontSize: normalize(28), fontWeight: '700', lineHeight: normalize(36) },
})

/** Styles of amenity and point-of-interest rows. */
export const hotelInfoListStyles = StyleSheet.create({
  amenitiesFlex: { alignItems: 'center', flexDirection: 'row', gap: normalize(10), marginBottom: normalize(12) },
  nearByLocationText: { flexShrink: 1, fontSize: normalize(16), fontWeight: '400', lineHeight: normalize(24) },
})
