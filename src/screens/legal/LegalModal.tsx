import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  children?: ReactNode
}

/** A legal text over the sign-in screen that names it. The close glyph stays in place while the text scrolls. */
export const LegalModal = ({ title, children }: Props) => (
  <SafeAreaView style={styles.page}>
    <Icon name="Close" size={27} onPress={goBack} accessibilityLabel="Close" style={styles.close} />
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <Text h3 role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  </SafeAreaView>
)

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  close: {
    alignSelf: 'flex-end',
    margin: 10,
  },
  content: {
    flexGrow: 1,
    paddingHorizontal: normalize(30),
  },
  title: {
    fontWeight: 'bold',
  },
})
