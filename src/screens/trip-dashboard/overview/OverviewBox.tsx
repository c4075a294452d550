import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title?: string
  /** Stands beside the title: a picture of the app's own, or a component. */
  mark?: ImageSourcePropType | ReactNode
  /** Light cyan, for what is still to be done. */
  isEmpty?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** One section of a trip's overview. */
export const OverviewBox = ({ title, mark, isEmpty = false, style, children }: Props) => (
  <View style={[styles.box, isEmpty && styles.empty, style]}>
    {title ? (
      <View style={styles.head}>
        <Text h5 role="heading" style={styles.title}>
          {title}
        </Text>
        {isPicture(mark) ? <Image accessible={false} source={mark} style={styles.mark} /> : mark}
      </View>
    ) : null}
    {children}
  </View>
)

// In the browser a picture is an object with its address, on phones a number.
const isPicture = (mark: Props['mark']): mark is ImageSourcePropType =>
  typeof mark === 'number' || (typeof mark === 'object' && mark !== null && 'uri' in mark)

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
