import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

type Props = { text: string; isOnPicture?: boolean; style?: StyleProp<ViewStyle> }

/** Ignores touches, so that they reach what is below. */
export const DateChip = ({ text, isOnPicture = false, style }: Props) =>
  text ? (
    <View pointerEvents="none" style={[styles.chip, isOnPicture && styles.onPicture, style]}>
      <Text body_2 style={styles.text}>
        {text}
      </Text>
    </View>
  ) : null

const styles = StyleSheet.create({
  chip: {
    backgroundColor: colorPalette.white,
    borderColor: colorPalette.black[300],
    borderRadius: 100,
    borderWidth: 1,
    paddingHorizontal: normalize(10),
    paddingVertical: normalize(4),
  },
  onPicture: { left: 10, position: 'absolute', top: 10 },
  text: { fontWeight: '600' },
})
