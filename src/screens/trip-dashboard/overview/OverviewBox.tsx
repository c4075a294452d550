import { isValidElement, type ReactElement, type ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title?: string
  /** Rendered beside the title: an image source or an element. */
  mark?: ImageSourcePropType | ReactElement
  /** Light cyan background. */
  isEmpty?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const OverviewBox = ({ title, mark, isEmpty = false, style, children }: Props) => (
  <View style={[styles.box, isEmpty && styles.empty, style]}>
    {title ? (
      <View style={styles.head}>
        <Text h5 role="heading" style={styles.title}>
          {title}
        </Text>
        {!mark || isValidElement(mark) ? mark : <Image accessible={false} source={mark} style={styles.mark} />}
      </View>
    ) : null}
    {children}
  </View>
)

const styles = StyleSheet.create({
  box: {
    backgroundColor: colorPalette.white,
    borderRadius: 15,
    gap: normalize(12),
    padding: normalize(16),
  },
  empty: { backgroundColor: colorPalette.cyan[300], borderColor: colorPalette.cyan[100], borderWidth: 1 },
  head: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  title: { flex: 1, fontWeight: '700' },
  mark: { height: normalize(28), width: normalize(28) },
})
