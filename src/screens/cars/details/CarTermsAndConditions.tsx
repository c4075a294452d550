/*
 * Shows the rental terms that the caller passes as markup in the route params. It sends no request
 * and has no loading or error state, so the caller needs to have the full text before opening the
 * screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { HeaderStack } from '@/ui'
import { Markup } from '@/ui/text/Markup'
import { colorPalette, normalize } from '@/ui/theme'

export const CarTermsAndConditions: ScreenOf<{ termsAndConditions: string }> = ({ route: { params } }) => (
  <View style={styles.page}>
    <HeaderStack headerName="Rental Terms and Conditions" />
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <Markup opensHttp html={params.termsAndConditions} />
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingBottom: normalize(150), paddingHorizontal: normalize(15), paddingTop: normalize(20) },
})
