import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { FlashList, type FlashListRef } from '@/platform/longList'
import { openScreen } from '@/platform/navigation'
import type { CarSearchForm, CarVehicle } from '@/services/records/cars'
import { setCarListDetail } from '@/services/store/carsSlice'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { Text } from '@/ui'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

import { CarItem } from '../CarItem'
import { withQuote } from '../carOffers'

type Props = {
  /** One-way search. */
  isDifferentDropOff?: boolean
  carsData?: CarVehicle[]
  searchReq: CarSearchForm
}

const NO_CARS: CarVehicle[] = []

export const CarsCardList = ({ isDifferentDropOff = false, carsData = NO_CARS, searchReq }: Props) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const hideTabBar = useScrolledDown()
  const list = useRef<FlashListRef<CarVehicle>>(null)

  useEffect(() => {
    list.current?.scrollToOffset({ animated: true, offset: 0 })
  }, [carsData])

  const open = (item: CarVehicle) => {
    const { data, carSearchRequest } = store.getState().cars
    const car = withQuote(item, data)
    const { QuoteId } = car
    dispatch(setCarListDetail(car))
    openScreen('ExploreStack', {
      screen: 'CarDetails',
      params: {
        QuoteId,
        item,
        isDifferentDropOff,
        searchReq: { ...searchReq, QuoteId, searchCar: carSearchRequest.searchCar },
      },
    })
  }

  return (
    <FlashList
      contentContainerStyle={styles.list}
      data={carsData}
      drawDistance={SCREEN_HEIGHT}
      keyExtractor={({ Id }) => String(Id)}
      // Otherwise the list follows the visible item when the order changes.
      maintainVisibleContentPosition={{ disabled: true }}
      ListHeaderComponent={isDifferentDropOff ? OneWayNotice : undefined}
      onScroll={hideTabBar}
      ref={list}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <CarItem
            isDifferentDropOff={isDifferentDropOff}
            item={item}
            onPress={() => open(item)}
            searchReq={searchReq}
          />
        </View>
      )}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  )
}

const OneWayNotice = () => (
  <View style={styles.notice}>
    <Text h6 style={styles.bold}>
      One way Car rental Information
    </Text>
    <Text body_2>
      Rental car suppliers sometimes have restrictions or additional fees for rentals picked up and dropped off in
      different locations, often to be paid locally. See the estimated fee for details if applicable.
    </Text>
  </View>
)

const styles = StyleSheet.create({
  list: { paddingBottom: normalize(380), paddingHorizontal: normalize(16), paddingTop: normalize(4) },
  notice: {
    backgroundColor: colorPalette.yellow[200],
    borderRadius: 10,
    gap: normalize(6),
    marginBottom: normalize(20),
    padding: normalize(14),
  },
  bold: { fontWeight: '700' },
  row: { paddingBottom: normalize(20) },
})
