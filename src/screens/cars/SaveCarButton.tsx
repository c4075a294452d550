import { Pressable, StyleSheet, View } from 'react-native'

import { SavedPill, useSavedMarks } from '@/screens/stays'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import type { CarOffer } from './carOffers'

type Props = { item: CarOffer; purchased?: boolean; onPress: () => void }

/** The heart that saves a car to a trip, and tells whether one holds it. */
export const SaveCarButton = ({ item, purchased = false, onPress }: Props) => {
  const { isWished, isPlanned } = useSavedMarks({ ...item, ID: item.Id })
  return (
    <View pointerEvents="box-none" style={styles.column}>
      <Pressable
        aria-label={`Save ${item.Name} to a trip`}
        hitSlop={5}
        onPress={onPress}
        role="button"
        style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
      >
        {purchased || isWished || isPlanned ? (
          <Icon color={colorPalette.error[900]} name="HeartFilled" size={normalize(18)} />
        ) : (
          <Icon name="HeartDefault" size={normalize(24)} />
        )}
      </Pressable>
      <SavedPill isPlanned={isPlanned} isWished={false} style={styles.pill} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  heart: {
    alignItems: 'center',
    backgroundColor: colorPalette.black[200],
    borderRadius: 100,
    height: normalize(34),
    justifyContent: 'center',
    width: normalize(34),
  },
  pressed: { opacity: 0.75 },
  pill: { backgroundColor: colorPalette.black[200] },
})
