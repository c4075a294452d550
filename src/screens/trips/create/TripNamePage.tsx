import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardFooter, KeyboardScrollView } from '@/platform/keyboardScroll'
import { Text } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  header: ReactNode
  field: ReactNode
  isSending: boolean
  footer: ReactNode
}

export const TripNamePage = ({ header, field, isSending, footer }: Props) => (
  <View style={styles.screen}>
    {header}
    <KeyboardScrollView contentContainerStyle={styles.content} style={styles.scroller}>
      <Text h4 role="heading" style={styles.title}>
        Name your Trip
      </Text>
      <Text body_1 style={styles.hint}>
        You can edit this later.
      </Text>
      <FormArea isSending={isSending}>{field}</FormArea>
    </KeyboardScrollView>
    <KeyboardFooter>{footer}</KeyboardFooter>
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  title: { fontWeight: '700' },
  hint: { color: colorPalette.black[500], marginBottom: normalize(20), marginTop: normalize(6) },
})
