import { useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { goBack, openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { EmptySearchResult, SortBySheet } from '@/screens/explore'
import type { CarSearchForm } from '@/services/records/cars'
import type { SavedParams } from '@/services/records/routes'
import { setCarsSort } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { isNotFound } from '@/services/utils/failure'
import { formatNumber } from '@/services/utils/prices'
import { ExploreHeader, Text } from '@/ui'
import { ResultSection } from '@/ui/explore/ResultSections'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { CarsCardList } from './CarsCardList'
import { CarsLoader } from './CarsLoader'
import { visibleCars } from './carResults'
import { useCarSearch } from './useCarSearch'

type Params = SavedParams & {
  /** Exactly one of the two is set. */
  sameDropOff?: true
  differentDropOff?: true
  carData: CarSearchForm
}

export const ExploreCars: ScreenOf<Params> = ({ route: { params } }) => {
  const { sameDropOff = false, differentDropOff = false, carData } = params
  const dispatch = useAppDispatch()
  const { data, error, isLoading, retry } = useCarSearch(carData, sameDropOff || differentDropOff)
  const filter = useAppSelector(({ cars }) => cars.filter)
  const sort = useAppSelector(({ cars }) => cars.sort)
  const [section, setSection] = useState(ResultSection.None)
  const [isSortChanged, setSortChanged] = useState(false)
  const sortSheet = useRef<SheetRef>(null)
  const vehicles = data?.Vehicles
  // The list scrolls to the top whenever it gets another array.
  const cars = useMemo(() => visibleCars(vehicles, { filter, sort }), [vehicles, filter, sort])

  const openSection = (id: ResultSection) => {
    if (id !== ResultSection.Sort) return openScreen('ExploreStack', { screen: 'CarsFilter' })
    setSection(id)
    sortSheet.current?.present()
  }

  const sortBy = (by = '', dir = '') => {
    setSortChanged(Boolean(by))
    dispatch(setCarsSort({ by, dir }))
  }

  return (
    <View style={styles.screen}>
      <ExploreHeader
        isCarsFilterApplied={Object.values(filter).some(tags => tags.length)}
        isFromCarsRental
        isSearchApplied
        isSortChanged={isSortChanged}
        onSectionSelection={openSection}
        searchRequest={carData}
        selectedSection={section}
      />
      {isLoading ? (
        <CarsLoader />
      ) : error && !isNotFound(error) ? (
        <NotLoaded error={error} isFetching={false} isTitle onRetry={retry} title="The cars couldn't be loaded" />
      ) : cars.length ? (
        <>
          <Text aria-level={1} h6 role="heading" style={styles.count}>
            {`${formatNumber(cars.length)} Cars found`}
          </Text>
          <CarsCardList carsData={cars} isDifferentDropOff={differentDropOff} searchReq={carData} />
        </>
      ) : (
        <EmptySearchResult buttonText="Modify your search" handleButtonPress={goBack} isTitle />
      )}
      <SortBySheet
        closeSheet={() => sortSheet.current?.close()}
        isCarScreen
        onChange={index => {
          if (index < 0) setSection(ResultSection.None)
        }}
        onSortChange={sortBy}
        order={sort.dir}
        ref={sortSheet}
        snapPoints={['34%']}
        sortBy={sort.by}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  count: { fontWeight: '700', paddingVertical: normalize(10), textAlign: 'center' },
})
