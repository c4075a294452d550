/*
 * Heart button that shows whether a car is already saved, planned or purchased, and leaves the
 * saving itself to the caller's `onPress`.
 */
import { Pressable, StyleSheet } from 'react-native'

import { useSavedMarks } from '@/screens/stays'

import type { CarOffer } from './carOffers'
import { SavedHeart } from './SavedHeart'

type Props = { item: CarOffer; purchased: boolean; onPress: () => void }

export const SaveCarButton = ({ item, purchased, onPress }: Props) => {
  // The offer holds its id as `Id`, so it is passed on as `ID` as well.
  const { isWished, isPlanned } = useSavedMarks({ ...item, ID: item.Id })
  return (
    <Pressable
      aria-label={`Save ${item.Name} to a trip`}
      hitSlop={5}
      onPress={onPress}
      role="button"
      style={({ pressed }) => pressed && styles.pressed}
    >
      <SavedHeart isPlanned={isPlanned} isSaved={purchased || isWished || isPlanned} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.75 } })
