import { StyleSheet, View } from 'react-native'

import type { HotelDescription } from '@/services/records/hotels'
import { getHotelDescriptionWithoutTitle, getHotelFullDescription } from '@/services/utils/hotelTexts'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { hotelSections } from './hotelSections'

type Props = {
  data?: (Pick<HotelDescription, 'Paragraph'> & { Title?: string })[]
  /** With it, only this text and the untitled paragraphs are shown. */
  shortDescription?: string
  /** Called with the number of lines of the opening text, or false when it is empty. */
  showReadMore?: (lines: number | false) => void
}

const MOST_LINES = 6
const LINE_HEIGHT = normalize(24)

export const AboutHotelList = ({ data, shortDescription, showReadMore }: Props) => {
  if (!shortDescription && !data) return null
  const untitled = getHotelDescriptionWithoutTitle(data)
  // Without a short description of its own, a hotel is given its first paragraph.
  const opening = shortDescription
    ? (untitled.includes(shortDescription) ? '' : shortDescription) + untitled
    : getHotelFullDescription(data)
  // Only the card limits the lines: "Read more" leads to the full text.
  const isOnCard = shortDescription !== undefined || showReadMore !== undefined
  const limit = shortDescription ? undefined : MOST_LINES

  return (
    <View style={styles.list}>
      <View>
        <Text numberOfLines={isOnCard ? MOST_LINES : undefined} style={styles.text}>
          {opening}
        </Text>
        {showReadMore ? (
          // Invisible copy without a line limit, which measures the text's length.
          <View
            aria-hidden
            onLayout={({ nativeEvent }) =>
              showReadMore((opening && Math.round(nativeEvent.layout.height / LINE_HEIGHT)) || false)
            }
            pointerEvents="none"
            style={styles.measure}
          >
            <Text numberOfLines={limit} style={styles.text}>
              {opening}
            </Text>
          </View>
        ) : null}
      </View>
      {shortDescription
        ? null
        : hotelSections(data ?? []).map(({ header, text }) => (
            <View key={header} style={styles.section}>
              <Text h6 role="heading" style={styles.header}>
                {header}
              </Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: normalize(16) },
  text: { fontSize: normalize(16), lineHeight: LINE_HEIGHT },
  measure: { left: 0, opacity: 0, position: 'absolute', right: 0, top: 0, zIndex: -1 },
  section: { gap: normalize(4) },
  header: { fontWeight: '700' },
})
