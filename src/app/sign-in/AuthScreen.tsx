import type { ReactNode } from 'react'
import { Keyboard, Platform, Pressable, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { colorPalette, normalize } from '@/ui/theme'

/** The white page of a sign-in screen. A press beside the fields closes a phone's keyboard. */
export const AuthScreen = ({ children }: { children: ReactNode }) => (
  <SafeAreaView style={styles.screen}>
    {Platform.OS === 'web' ? (
      children
    ) : (
      <Pressable style={styles.fill} onPress={Keyboard.dismiss} accessible={false}>
        {children}
      </Pressable>
    )}
  </SafeAreaView>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: normalize(20),
    backgroundColor: colorPalette.white,
  },
  fill: {
    flex: 1,
  },
})
