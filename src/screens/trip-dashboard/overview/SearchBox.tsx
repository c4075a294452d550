import searchMark from '@assets/marks/overview-search.png'
import { Image, StyleSheet, View } from 'react-native'

import type { ProductTab } from '@/services/records/routes'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'
import { SquaredIconCard } from '@/ui/tiles/SquaredIconCard'

import { products } from '../shared/products'
import { OverviewBox } from './OverviewBox'

export const SearchBox = ({ onSearch }: { onSearch: (tab: ProductTab) => void }) => (
  <OverviewBox>
    <View style={styles.head}>
      <Text h6_1 style={styles.text}>
        Search <Text style={styles.bold}>travel items</Text> and save them to your Group Plan or book them for your Trip
      </Text>
      <Image accessible={false} source={searchMark} style={styles.mark} />
    </View>
    <View style={styles.tiles}>
      {products.map(({ name, picture, tab }) => (
        <SquaredIconCard img={picture} key={tab} onPress={() => onSearch(tab)} text={name} />
      ))}
    </View>
  </OverviewBox>
)

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  text: { flex: 1 },
  bold: { fontWeight: '700' },
  mark: { height: normalize(28), width: normalize(28) },
  tiles: { flexDirection: 'row', gap: normalize(8), justifyContent: 'space-between' },
})
