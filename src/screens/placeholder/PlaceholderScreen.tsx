import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Icon } from '@/ui/icon'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

/** Stands where a feature is still to come. */
export const PlaceholderScreen = ({ title, leadsBack = false }: { title: string; leadsBack?: boolean }) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.screen, { paddingTop: top + normalize(24) }]}>
      {leadsBack && <Icon name="ArrowLeft" size={30} onPress={goBack} accessibilityLabel="Back" />}
      <Text h4 style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'flex-start',
    gap: normalize(16),
    paddingHorizontal: normalize(18),
    backgroundColor: colorPalette.white,
  },
  title: {
    fontWeight: 'bold',
  },
})
