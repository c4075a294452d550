import { Pressable, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { signOut } from '@/platform/identity'
import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

export const MenuScreen = () => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <Text h4 role="heading" style={styles.title}>
      Menu
    </Text>
    <Pressable onPress={() => void signOut()} role="button" style={styles.row}>
      <Text h6>Logout</Text>
    </Pressable>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: {
    backgroundColor: colorPalette.white,
    flex: 1,
    paddingHorizontal: normalize(18),
    paddingTop: normalize(24),
  },
  title: { fontWeight: '700', marginBottom: normalize(16) },
  row: { borderBottomColor: colorPalette.black[200], borderBottomWidth: 1, paddingVertical: normalize(16) },
})
