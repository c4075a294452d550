import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { useAppSelector } from '@/services/store/hooks'
import { ResultSections } from '@/ui/explore/ResultSections'
import { SummaryBar } from '@/ui/explore/SummaryBar'
import { colorPalette, normalize } from '@/ui/theme'

import { searchDates } from './activitySearch'

type Props = {
  isFilterApplied: boolean
  isSortChanged: boolean
  /** 1 Filter, 2 Sort. */
  selectedSection: number
  handleSectionSelection: (id: number) => void
}

/** Stands above the found activities. */
export const ActivityHeader = ({ isFilterApplied, isSortChanged, selectedSection, handleSectionSelection }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.search}>
        <ActivitySearchBar onPress={() => openScreen('ExploreStack', { screen: 'ExploreSearch' })} />
      </View>
      <ResultSections
        marked={{ Filter: isFilterApplied, Sort: isSortChanged }}
        onSectionSelection={handleSectionSelection}
        selectedSection={selectedSection}
      />
    </View>
  )
}

const ActivitySearchBar = ({ onPress }: { onPress: () => void }) => {
  const { destination, date } = useAppSelector(({ activities }) => activities)
  return (
    <SummaryBar
      icon={{ color: colorPalette.cyan[900], name: 'ArrowLeft' }}
      onPress={onPress}
      summary={searchDates(date)}
      title={destination.formatted_address || 'Stays, flights and more'}
    />
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white, zIndex: 1 },
  search: { marginHorizontal: normalize(16), marginTop: normalize(12) },
})
