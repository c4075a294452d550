import { ScrollView, StyleSheet, View } from 'react-native'

import type { CarouselProps } from './carouselTypes'
import { screenWidth } from './window'

/** Pages that are swiped sideways. */
export const Carousel = ({ children, onPage }: CarouselProps) => (
  <ScrollView
    horizontal
    onMomentumScrollEnd={({ nativeEvent }) => onPage(Math.round(nativeEvent.contentOffset.x / screenWidth))}
    pagingEnabled
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
  >
    {children.map((page, index) => (
      <View key={index} style={styles.page}>
        {page}
      </View>
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  page: { width: screenWidth },
})
