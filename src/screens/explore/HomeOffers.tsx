import { StyleSheet } from 'react-native'

import { AmazingDeals } from '@/screens/stays'
import { normalize } from '@/ui/theme'

/** What Home shows once the features behind it have come. */
export const HomeOffers = () => <AmazingDeals style={styles.deals} />

const styles = StyleSheet.create({
  // In line with what stands above, which is a little closer to the edge than on other tabs.
  deals: { marginLeft: normalize(16) - normalize(18) },
})
