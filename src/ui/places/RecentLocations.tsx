import { StyleSheet, View } from 'react-native'

import { Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { PlaceRow } from './PlaceRow'

export type PlaceTexts = { id: string | number; name: string; area?: string }

type Props<Entry> = {
  entries: Entry[]
  textsOf: (entry: Entry) => PlaceTexts
  onPick: (entry: Entry) => void
  onClear: () => void
  /** Shows the heading even without entries. */
  keepsHeading?: boolean
}

export const RecentLocations = <Entry,>({ entries, textsOf, onPick, onClear, keepsHeading = false }: Props<Entry>) =>
  entries.length || keepsHeading ? (
    <View>
      <View style={styles.heading}>
        <Text h6_1 role="heading" style={styles.bold}>
          Recent Locations
        </Text>
        <Text body_1 onPress={onClear} role="button" style={[styles.bold, styles.clear]}>
          Clear
        </Text>
      </View>
      {entries.map(entry => {
        const { id, name, area } = textsOf(entry)
        return <PlaceRow area={area} key={id} name={name} onPress={() => onPick(entry)} />
      })}
    </View>
  ) : null

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: normalize(16),
    paddingHorizontal: normalize(8),
    paddingVertical: normalize(8),
  },
  bold: { fontWeight: '700' },
  clear: { color: colorPalette.error[900] },
})
