/*
 * Draws a row of dots, one for each page, and presents it to screen readers as a single picture
 * such as "2 of 5". The active dots come either from one index or from a list of pages, and the
 * same test decides both the look and the spoken number.
 */
import { type ColorValue, StyleSheet, View } from 'react-native'

import { isAndroid } from '@/services/utils/device'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type PaginatedDotsProps<Page> = {
  pages: Page[]
  /** Index of the active dot. */
  activePage?: number
  /** Marks the dots of all these pages instead of `activePage`. */
  multipleActivePages?: Page[]
  /** White dots for use on top of pictures. */
  overImage?: boolean
  small?: boolean
  /**
   * Colour of the inactive dots, seen at half opacity; the active style replaces it.
   */
  dotsBackgroudColor?: ColorValue
}

export const PaginatedDots = <Page,>({
  pages,
  activePage,
  multipleActivePages = [],
  overImage = false,
  small = false,
  dotsBackgroudColor = colorPalette.white,
}: PaginatedDotsProps<Page>) => {
  // An empty list counts as none, so `activePage` applies again.
  const hasSeveral = multipleActivePages.length > 0
  // Pages are compared by `includes`, so objects must be the same instances as in `pages`.
  const isActive = (page: Page, index: number) =>
    hasSeveral ? multipleActivePages.includes(page) : index === activePage
  // Takes the last active dot: with the second and third of four pages active, the label is "3 of
  // 4". Without an active page, -1 + 1 gives "0 of 4".
  const current = pages.findLastIndex(isActive) + 1

  return (
    <View accessible aria-label={`${current} of ${pages.length}`} role="img" style={styles.row}>
      {pages.map((page, index) => (
        <View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: dotsBackgroudColor },
            index > 0 && (hasSeveral ? styles.close : styles.apart),
            small && styles.small,
            overImage && styles.shaded,
            isActive(page, index) && [styles.active, overImage && styles.white],
          ]}
        />
      ))}
    </View>
  )
}

const smallSize = normalize(isAndroid ? 12 : 8)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { borderRadius: 100, height: normalize(10), opacity: 0.5, width: normalize(10) },
  close: { marginLeft: normalize(8) },
  apart: { marginLeft: normalize(isAndroid ? 12 : 8) },
  small: { height: smallSize, width: smallSize },
  shaded: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.6)' },
  active: { backgroundColor: colorPalette.orange[900], opacity: 1 },
  white: { backgroundColor: colorPalette.white },
})
