/*
 * Renders a plan item as one checkbox row with its picture, texts and purchase mark. The row has
 * no state: it looks up its id in the parent's selection and reports a press with the same id. The
 * texts from rowTextsOf are used twice, for the visible lines and for the label that screen
 * readers get.
 */
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { TripPlanItem } from '@/services/records/trips'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'
import { Purchased } from '@/ui/tiles/Purchased'

import { rowTextsOf } from './planItemTexts'
import type { PlanSelection } from './planSelection'

type Props = {
  item: TripPlanItem
  selectedTripsIds: PlanSelection
  handleTripsSelect: (id: string) => void
  /**
   * Adds the mark and a word in the label; a purchased item can still be selected.
   */
  purchased: boolean
}

export const AllTripsItem = ({ item, selectedTripsIds, handleTripsSelect, purchased }: Props) => {
  // An id that isn't in the selection reads as undefined, which leaves the row unchecked.
  const isChosen = selectedTripsIds[item.Id] === true
  // An empty price or date is left out of both the lines and the label: "Museum", no price and "3
  // May" are read as "Museum, 3 May".
  const { picture, title, price, dates } = rowTextsOf(item)
  return (
    <Pressable
      aria-checked={isChosen}
      aria-label={[title, price, dates, purchased && 'Purchased'].filter(Boolean).join(', ')}
      onPress={() => handleTripsSelect(item.Id)}
      role="checkbox"
      style={[styles.row, isChosen && styles.chosen]}
    >
      <Image contentFit="cover" source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text adjustsFontSizeToFit={false} h6 numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {[price, dates].map(line =>
          line ? (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ) : null,
        )}
        {purchased ? <Purchased /> : null}
      </View>
      <Icon
        color={isChosen ? colorPalette.cyan[900] : colorPalette.black[400]}
        name={isChosen ? 'CheckboxChecked' : 'Checkbox'}
        size={24}
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderRadius: 15, flexDirection: 'row', gap: normalize(12), padding: normalize(10) },
  chosen: { backgroundColor: colorPalette.black[200] },
  picture: { backgroundColor: colorPalette.black[200], borderRadius: 8, height: 48, width: 48 },
  texts: { flex: 1, gap: normalize(2) },
  title: { fontWeight: '500' },
  line: { color: colorPalette.black[500], fontSize: normalize(12), fontWeight: '500', lineHeight: normalize(16) },
})
