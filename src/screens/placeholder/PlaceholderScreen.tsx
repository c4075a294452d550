import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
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
    alignItems: 'flex-start',
    backgroundColor: colorPalette.white,
    flex: 1,
    gap: normalize(16),
    paddingHorizontal: normalize(18),
  },
  title: { fontWeight: '700' },
})
