/*
 * Shows the search summary and the row of result sections above the activity results. Pressing the
 * summary bar opens the search screen of the explore stack. It keeps no state: the parent owns the
 * selected section, is told of each new selection, and says whether the filter and sort sections
 * are marked.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { openScreen } from '@/platform/navigation'
import { type ResultSection, ResultSections } from '@/ui/explore/ResultSections'
import { SummaryBar } from '@/ui/explore/SummaryBar'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title?: string
  summary: string
  isFilterApplied: boolean
  isSortChanged: boolean
  selectedSection: ResultSection
  handleSectionSelection: (id: ResultSection) => void
}

export const ActivityHeader = ({
  title,
  summary,
  isFilterApplied,
  isSortChanged,
  selectedSection,
  handleSectionSelection,
}: Props) => {
  // The inset is padding on the header itself, so its white background also fills the area behind
  // the status bar.
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.search}>
        <SummaryBar
          icon={{ color: colorPalette.cyan[900], name: 'ArrowLeft' }}
          onPress={() => openScreen('ExploreStack', { screen: 'ExploreSearch' })}
          summary={summary}
          title={title || 'Stays, flights and more'}
        />
      </View>
      <ResultSections
        areEqual
        marked={{ Filter: isFilterApplied, Sort: isSortChanged }}
        onSectionSelection={handleSectionSelection}
        selectedSection={selectedSection}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { backgroundColor: colorPalette.white, zIndex: 1 },
  search: { marginHorizontal: normalize(16), marginTop: normalize(12) },
})
