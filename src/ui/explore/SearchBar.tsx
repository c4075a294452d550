import { colorPalette } from '@/ui/theme/colorPalette'

import { SummaryBar } from './SummaryBar'
import { type HeaderSearch, renderDestinationText, searchSummary } from './searchTexts'

type SearchBarProps = { searchRequest?: HeaderSearch; destination?: string; onPress: () => void }

/** Summary of the current stay or car search. */
export const SearchBar = ({ searchRequest, destination, onPress }: SearchBarProps) => (
  <SummaryBar
    icon={
      searchRequest
        ? { color: colorPalette.black[500], name: 'ArrowLeft' }
        : { color: colorPalette.cyan[900], name: 'Search' }
    }
    onPress={onPress}
    summary={searchSummary(searchRequest)}
    title={renderDestinationText(searchRequest, destination)}
  />
)
