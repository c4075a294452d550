/*
 * Shows the rental rules of the car that the store holds, as one scrolling list. It reads the cars
 * slice live and sends no request, so it can only show the details already loaded there.
 * ruleSections turns the minimum age and those details into sections, and RuleList draws them.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import { useAppSelector } from '@/services/store/hooks'
import { HeaderStack } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { RuleList } from './RuleList'
import { ruleSections } from './rentalRules'

export const CarDetailedInfo: ScreenOf = () => {
  const { carListDetail, currentCarDetails } = useAppSelector(({ cars }) => cars)
  return (
    <View style={styles.page}>
      <HeaderStack headerName="Detailed Rental Information" />
      <ScrollView contentContainerStyle={styles.content}>
        <RuleList sections={ruleSections(carListDetail.MinAge, currentCarDetails)} />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { paddingBottom: normalize(110), paddingHorizontal: normalize(16) },
})
