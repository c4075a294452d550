import { StyleSheet, View } from 'react-native'

import { Divider } from '@/ui'
import { ItemCounter } from '@/ui/progress/ItemCounter'
import { colorPalette, normalize } from '@/ui/theme'

const MOST = 17

type Props = {
  adults: number
  setAdults: (count: number) => void
  kids: number
  setKids: (count: number) => void
}

/** Number of adults and children that one traveller pays for. */
export const TravelerCounters = ({ adults, setAdults, kids, setKids }: Props) => (
  <View style={styles.box}>
    <ItemCounter
      count={adults}
      max={MOST}
      min={1}
      onPressMinus={() => setAdults(adults - 1)}
      onPressPlus={() => setAdults(adults + 1)}
      title="Adults"
    />
    <Divider />
    <ItemCounter
      count={kids}
      max={MOST}
      onPressMinus={() => setKids(kids - 1)}
      onPressPlus={() => setKids(kids + 1)}
      subTitle="2 - 17 years old"
      title="Children"
    />
  </View>
)

const styles = StyleSheet.create({
  box: {
    borderColor: colorPalette.black[300],
    borderRadius: normalize(15),
    borderWidth: 1.5,
    gap: normalize(14),
    padding: normalize(18),
  },
})
