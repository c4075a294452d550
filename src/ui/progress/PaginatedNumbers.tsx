/*
 * Shows a page number and the number of pages on a dark pill, counting `activePage` from 0, so
 * that 1 is displayed as 2.
 */
import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** "2 / 12" over a gallery. */
export const PaginatedNumbers = ({ activePage, pagesCount }: { activePage: number; pagesCount: number }) => (
  <View style={styles.pill}>
    <Text style={styles.text}>{`${activePage + 1} / ${pagesCount}`}</Text>
  </View>
)

/**
 * `alignSelf` keeps the pill as narrow as its text where a column would stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    borderRadius: 100,
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(6),
  },
  text: { color: colorPalette.white, fontSize: normalize(13), fontWeight: '700' },
})
