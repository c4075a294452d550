import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import MoreButton from '@assets/marks/MoreButton.png'
import { colorPalette, normalize } from '@/ui/theme'

import { HeartDisc } from './HeartDisc'
import { SavedPill } from './SavedPill'

type Props = {
  /** Of the offer. */
  name: string
  onPress?: () => void
  hasHeart: boolean
  hasMore: boolean
  isSaved: boolean
  /** What is told under the heart. */
  isWished?: boolean
  isPlanned: boolean
  style?: StyleProp<ViewStyle>
}

/** The heart and the more button on the pictures of an offer's card. */
export const OfferButtons = ({
  name,
  onPress,
  hasHeart,
  hasMore,
  isSaved,
  isWished = false,
  isPlanned,
  style,
}: Props) => {
  const button = (label: string, mark: ReactNode) => (
    <Pressable
      aria-label={label}
      hitSlop={5}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {mark}
    </Pressable>
  )
  return (
    <View pointerEvents="box-none" style={[styles.corner, style]}>
      {hasHeart ? (
        <>
          {button(`Save ${name} to a trip`, <HeartDisc isSaved={isSaved} />)}
          <SavedPill isPlanned={isPlanned} isWished={isWished} />
        </>
      ) : null}
      {hasMore
        ? button(`More for ${name}`, <Image accessibilityLabel="" source={MoreButton} style={styles.more} />)
        : null}
    </View>
  )
}

const styles = StyleSheet.create({
  corner: { alignItems: 'center', gap: 4, position: 'absolute', right: 10, top: 10 },
  button: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    borderRadius: 100,
    height: normalize(34),
    justifyContent: 'center',
    width: normalize(34),
  },
  pressed: { opacity: 0.75 },
  more: { height: 20, width: 20 },
})
