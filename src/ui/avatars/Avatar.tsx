import { Image } from 'expo-image'
import { useState } from 'react'
import { type ImageRequireSource, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type AvatarProps = {
  uri?: string | null
  /** A bundled picture, used without `uri`. */
  localImg?: ImageRequireSource
  /** Text shown without a picture: initials, or "+3". */
  imgAlt?: string
  /** Not scaled to the screen. */
  size?: number
  largeCircle?: boolean
  smallCircle?: boolean
  /** White border. */
  outline?: boolean
  backgroundStyle?: StyleProp<ViewStyle>
  memberWithoutImg?: boolean
  imgAltSize?: number
  textStyle?: StyleProp<TextStyle>
}

export const Avatar = ({
  uri,
  localImg,
  imgAlt,
  size,
  largeCircle = false,
  smallCircle = false,
  outline = false,
  backgroundStyle,
  memberWithoutImg = false,
  imgAltSize,
  textStyle,
}: AvatarProps) => {
  const [broken, setBroken] = useState<string>()
  const side = size ?? normalize(largeCircle ? 88 : smallCircle ? 30 : 50)
  const circle = { width: side, height: side, borderRadius: side / 2 }
  const picture = uri && uri !== broken ? { uri } : localImg

  if (picture) {
    return (
      <Image
        contentFit="cover"
        onError={() => setBroken(uri ?? undefined)}
        recyclingKey={uri}
        source={picture}
        style={[styles.picture, circle, outline && styles.outline]}
        transition={150}
      />
    )
  }

  return (
    <View
      style={[
        styles.disc,
        circle,
        memberWithoutImg && smallCircle && styles.smallDisc,
        backgroundStyle,
        outline && styles.outline,
      ]}
    >
      <Text
        style={[
          styles.initials,
          { fontSize: Math.min(normalize(23), side * INITIALS_SHARE, (side * LINE_SHARE) / (imgAlt?.length || 1)) },
          memberWithoutImg && styles.smallInitials,
          imgAltSize ? { fontSize: imgAltSize } : undefined,
          textStyle,
        ]}
      >
        {imgAlt}
      </Text>
    </View>
  )
}

/** Font size as a share of the diameter, so that two wide letters fit. */
const INITIALS_SHARE = 0.4
/** Limits the font size of longer texts such as "+1200". */
const LINE_SHARE = 1.3

const styles = StyleSheet.create({
  picture: { backgroundColor: colorPalette.black[200] },
  disc: { alignItems: 'center', backgroundColor: colorPalette.black[400], justifyContent: 'center' },
  smallDisc: { height: normalize(30), width: normalize(30) },
  outline: { borderColor: colorPalette.white, borderWidth: 2 },
  initials: { color: colorPalette.white, fontWeight: '700', lineHeight: normalize(28) },
  smallInitials: { fontSize: normalize(8), lineHeight: normalize(13) },
})
