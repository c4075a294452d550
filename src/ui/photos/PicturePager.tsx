import { Image } from 'expo-image'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { Carousel } from '@/platform/carousel'
import { PaginatedDots } from '@/ui/progress/PaginatedDots'
import { PaginatedNumbers } from '@/ui/progress/PaginatedNumbers'
import { colorPalette } from '@/ui/theme/colorPalette'
import { SCREEN_WIDTH } from '@/ui/theme/normalize'

export type PicturePagerProps = {
  /** Web addresses, or pictures of the app's own. */
  pictures: (string | number)[]
  height: number
  width?: number
  /** What a press on a picture does, in words; without it pictures can't be pressed. */
  pressLabel?: string
  onPress?: (index: number) => void
  /** Tells which picture is in view: "2 / 12", a dot for each, or nothing. */
  marks?: 'numbers' | 'dots' | 'none'
  /** How far the marks stand above the lower edge. */
  marksBottom?: number
}

/** How many pictures load on either side of the one in view. */
const AHEAD = 1

/** Pictures to swipe through, by finger, mouse and arrow keys. */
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
  // Lists use their rows again: the pictures of another product begin anew.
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
            // The pill would stand at the left by itself.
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
  // Stands where a picture is missing or still loads.
  pager: { backgroundColor: colorPalette.black[300], overflow: 'hidden' },
  // The focus ring lies on the picture: the pager would cut off one around it.
  picture: { height: '100%', width: '100%', zIndex: -1 },
  press: { outlineOffset: -4 },
  marks: { alignItems: 'center', left: 0, position: 'absolute', right: 0 },
})
