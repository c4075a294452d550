import { Pressable, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { signOut } from '@/platform/identity'
import { Text } from '@/ui/text/Text'
import { colorPalette, normalize } from '@/ui/theme'

export const MenuTab = () => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <Text h4 role="heading" style={styles.title}>
      Menu
    </Text>
    <Pressable role="button" style={styles.row} onPress={() => void signOut()}>
      <Text h6 style={styles.label}>
        Logout
      </Text>
    </Pressable>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: normalize(18),
    paddingTop: normalize(24),
    backgroundColor: colorPalette.white,
  },
  title: {
    marginBottom: normalize(16),
    fontWeight: 'bold',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: normalize(16),
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.black[200],
  },
  label: {
    flex: 1,
  },
})
