/*
 * Shows the three flight trip types as tabs and translates between tab ids and type names.
 */
import { StyleSheet } from 'react-native'

import type { TripType } from '@/services/records/flights'
import { Tabs } from '@/ui'

/**
 * The order must match the tabs below, since a tab's id is the index plus one: "MultiCity" has
 * index 2 and activates tab 3.
 */
const tripTypes: TripType[] = ['RoundTrip', 'OneWay', 'MultiCity']
const tabs = [
  { id: 1, label: 'ROUND TRIP' },
  { id: 2, label: 'ONE WAY' },
  { id: 3, label: 'MULTI-CITY' },
]

type Props = {
  tripType: TripType
  /** Absent when the type is fixed; the other tabs are then faded. */
  onChange?: (tripType: TripType) => void
}

export const TripTypeTabs = ({ tripType, onChange }: Props) => (
  <Tabs
    activeTabId={tripTypes.indexOf(tripType) + 1}
    isNotActiveLabelStyles={onChange ? undefined : styles.pale}
    onTabItemPress={id => {
      const chosen = tripTypes[id - 1]
      if (chosen) onChange?.(chosen)
    }}
    tabs={tabs}
  />
)

const styles = StyleSheet.create({ pale: { opacity: 0.5 } })
