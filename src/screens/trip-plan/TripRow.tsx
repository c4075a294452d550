import EmptyTripCard from '@assets/pictures/EmptyTrip.webp'
import { Image } from 'expo-image'
import { Pressable, StyleSheet, View } from 'react-native'

import type { PlannedTrip } from '@/services/records/trips'
import { truncateText } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { trip: PlannedTrip; isTicked: boolean; onPress: (tripId: string) => void }

export const TripRow = ({ trip: { tripId, tripName, tripPhoto, circleName }, isTicked, onPress }: Props) => (
  <Pressable
    aria-checked={isTicked}
    aria-label={[tripName, circleName].filter(Boolean).join(', ')}
    onPress={() => onPress(tripId)}
    role="checkbox"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Image
      recyclingKey={tripId}
      source={tripPhoto ? { uri: getImageCDNUrl(tripPhoto) } : EmptyTripCard}
      style={styles.photo}
    />
    <View style={styles.texts}>
      <Text h6 numberOfLines={1} style={styles.name}>
        {truncateText(tripName, 27)}
      </Text>
      {circleName ? (
        <Text body_2 numberOfLines={1} style={styles.circle}>
          {circleName}
        </Text>
      ) : null}
    </View>
    <Icon
      color={isTicked ? colorPalette.cyan[900] : colorPalette.black[500]}
      name={isTicked ? 'CheckboxChecked' : 'Checkbox'}
      size={normalize(24)}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(14),
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(9),
  },
  pressed: { backgroundColor: colorPalette.black[200] },
  photo: { borderRadius: normalize(25), height: normalize(50), width: normalize(50) },
  texts: { flex: 1, minWidth: 0 },
  name: { fontWeight: '600' },
  circle: { color: colorPalette.black[500], marginTop: normalize(2) },
})
