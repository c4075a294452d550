import filterActive from '@assets/marks/filterActive.png'
import filterIcon from '@assets/marks/filterIcon.png'
import mapHeader from '@assets/marks/mapHeader.png'
import mapHeaderActive from '@assets/marks/mapHeaderActive.png'
import sortBtn from '@assets/marks/sortBtn.png'
import { Image, StyleSheet } from 'react-native'

import { normalize } from '@/ui/theme/normalize'

const pictures = { Filter: [filterIcon, filterActive], Sort: [sortBtn, sortBtn], Map: [mapHeader, mapHeaderActive] }

export const RenderIcon = ({ iconName, isActive }: { iconName: keyof typeof pictures; isActive: boolean }) => (
  <Image source={pictures[iconName][isActive ? 1 : 0]} style={styles.picture} />
)

const styles = StyleSheet.create({ picture: { height: normalize(20), width: normalize(20) } })
