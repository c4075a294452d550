import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { useEscape } from '@/platform/useEscape'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

/** A legal text as a modal over the sign-in screens. */
export const LegalModal = ({ children }: { children: ReactNode }) => {
  useEscape(goBack)
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <Icon accessibilityLabel="Close" name="Close" onPress={goBack} size={normalize(27)} />
      </View>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {children}
      </ScrollView>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  header: { alignItems: 'flex-end', margin: normalize(10) },
  content: { flexGrow: 1, paddingBottom: normalize(16), paddingHorizontal: normalize(30) },
})
