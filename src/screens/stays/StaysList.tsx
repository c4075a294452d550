import type { ReactElement, Ref } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native'

import { FlashList, type FlashListRef } from '@/platform/longList'
import type { HotelResult } from '@/services/records/hotels'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { Button, LoadingSpinner } from '@/ui'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

import { HotelCard } from './HotelCard'

type RowActions = {
  nights: number
  onOpen: (hotel: HotelResult) => void
  onSave: (hotel: HotelResult) => void
}

type Props = RowActions & {
  ref: Ref<FlashListRef<HotelResult>>
  hotels: HotelResult[]
  header: ReactElement
  paging: 'idle' | 'running' | 'failed'
  onMore: () => void
}

/** Loads further pages on scroll. */
export const StaysList = ({ ref, hotels, header, paging, onMore, ...row }: Props) => {
  const hideTabBar = useScrolledDown()

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    hideTabBar(event)
    const { contentOffset, layoutMeasurement, contentSize } = event.nativeEvent
    const isPastHalf = (contentOffset.y + layoutMeasurement.height) / contentSize.height > 0.5
    // A failed page is requested again by its button only.
    if (isPastHalf && paging === 'idle') onMore()
  }

  return (
    <FlashList
      ref={ref}
      contentContainerStyle={styles.list}
      data={hotels}
      // Avoids blank rows on fast scrolling.
      drawDistance={SCREEN_HEIGHT}
      keyExtractor={({ ID }) => String(ID)}
      // Otherwise the list follows the visible item when the order changes.
      maintainVisibleContentPosition={{ disabled: true }}
      ListFooterComponent={
        <View style={styles.end}>
          {paging === 'running' ? <LoadingSpinner color={colorPalette.cyan[900]} /> : null}
          {paging === 'failed' ? (
            <Button onPress={onMore} style={styles.more} text="Show more stays" type="tertiary" />
          ) : null}
        </View>
      }
      ListHeaderComponent={header}
      onScroll={follow}
      renderItem={({ item }) => <StayRow hotel={item} {...row} />}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  )
}

const StayRow = ({ hotel, nights, onOpen, onSave }: RowActions & { hotel: HotelResult }) => (
  <View style={styles.row}>
    <HotelCard hotel={hotel} numberOfNights={nights} onPlusPress={() => onSave(hotel)} onPress={() => onOpen(hotel)} />
  </View>
)

const styles = StyleSheet.create({
  list: { paddingHorizontal: normalize(16), paddingTop: normalize(14) },
  row: { paddingBottom: 24 },
  end: { alignItems: 'center', height: SCREEN_HEIGHT - normalize(350), paddingTop: normalize(8) },
  more: { alignSelf: 'center' },
})
