import { Image } from 'expo-image'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { PaginatedDots } from '@/ui/progress/PaginatedDots'
import { PaginatedNumbers } from '@/ui/progress/PaginatedNumbers'
import { colorPalette } from '@/ui/theme/colorPalette'
import { SCREEN_WIDTH } from '@/ui/theme/normalize'

export type PicturePagerProps = {
  /** Web addresses or bundled assets. */
  pictures: (string | number)[]
  height: number
  width?: number
  /** Accessibility label of a picture that can be pressed. */
  pressLabel?: string
  onPress?: (index: number) => void
  /** "2 / 12", a dot for each picture, or nothing. */
  marks?: 'numbers' | 'dots' | 'none'
  /** Distance of the marks from the lower edge. */
  marksBottom?: number
}

/** Pictures mounted on either side of the visible one. */
const AHEAD = 1

export const PicturePager = ({
  pictures,
  height,
  width = SCREEN_WIDTH,
  pressLabel,
  onPress,
  marks = 'numbers',
  marksBottom = 15,
}: PicturePagerProps) => {
  const [first] = pictures
  const [turned, setTurned] = useState({ first, page: 0 })
  // List rows are recycled, so other pictures start at the first page.
  const page = turned.first === first ? Math.min(turned.page, Math.max(0, pictures.length - 1)) : 0

  return (
    <View style={[styles.pager, { height, width }]}>
      <Carousel label="Pictures" onPage={next => setTurned({ first, page: next })} page={page} pageWidth={width}>
        {pictures.map((picture, index) => {
          if (Math.abs(index - page) > AHEAD) return <View key={index} style={{ height }} />
          const image = (
            <Image
              accessibilityLabel={`Picture ${index + 1} of ${pictures.length}`}
              contentFit="cover"
              recyclingKey={String(picture)}
              source={typeof picture === 'string' ? { uri: picture } : picture}
              style={styles.picture}
              transition={150}
            />
          )
          return onPress ? (
            <Pressable
              aria-label={pressLabel ?? 'Open'}
              key={index}
              onPress={() => onPress(index)}
              role="button"
              style={[styles.press, { height }]}
            >
              {image}
            </Pressable>
          ) : (
            <View key={index} style={{ height }}>
              {image}
            </View>
          )
        })}
      </Carousel>
      {marks === 'none' || (marks === 'dots' && !pictures.length) ? null : (
        <View pointerEvents="none" style={[styles.marks, { bottom: marksBottom }]}>
          {marks === 'dots' ? (
            <PaginatedDots activePage={page} overImage pages={pictures} small />
          ) : (
            // Centres the pill.
            <View>
              <PaginatedNumbers activePage={page} pagesCount={Math.max(1, pictures.length)} />
            </View>
          )}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Visible while a picture loads.
  pager: { backgroundColor: colorPalette.black[300], overflow: 'hidden' },
  // An inset focus ring, since the pager clips an outer one.
  picture: { height: '100%', width: '100%', zIndex: -1 },
  press: { outlineOffset: -4 },
  marks: { alignItems: 'center', left: 0, position: 'absolute', right: 0 },
})
