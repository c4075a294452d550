import { StyleSheet, View } from 'react-native'

import { SummaryBar } from '@/ui/explore/SummaryBar'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { destination: string; description: string; onPress: () => void; onBack: () => void }

/** Summary of the search: a press opens the form, the arrow goes back. */
export const FlightSearchBar = ({ destination, description, onPress, onBack }: Props) => (
  <View style={styles.place}>
    <SummaryBar
      icon={
        destination
          ? { color: colorPalette.black[500], name: 'ArrowLeft' }
          : { color: colorPalette.cyan[900], name: 'Search' }
      }
      onBack={onBack}
      onPress={onPress}
      summary={description || 'Any Week'}
      title={destination || 'Stays, flights and more'}
    />
  </View>
)

const styles = StyleSheet.create({ place: { marginHorizontal: normalize(16) } })
