import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

/** Stands where a feature is still to come. */
export const PlaceholderScreen = ({ title }: { title: string }) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.screen, { paddingTop: top + normalize(24) }]}>
      <Text h4 style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: normalize(18),
    backgroundColor: colorPalette.white,
  },
  title: {
    fontWeight: 'bold',
  },
})
