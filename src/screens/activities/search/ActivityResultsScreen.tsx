import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { FlashList, type FlashListRef } from '@/platform/longList'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { EmptySearchResult } from '@/screens/explore'
import { AddToTripSheet } from '@/screens/trip-plan'
import type { ActivityProduct } from '@/services/records/activities'
import type { SavedParams } from '@/services/records/routes'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { useScrolledDown } from '@/services/store/useScrolledDown'
import { formatNumber } from '@/services/utils/prices'
import { Button, LoadingSpinner, Text } from '@/ui'
import { ResultSection } from '@/ui/explore/ResultSections'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

import { savedActivity } from '../details/savedActivity'
import { ActivityCard } from './ActivityCard'
import { ActivityHeader } from './ActivityHeader'
import { ActivityResultsLoader } from './ActivityResultsLoader'
import { ActivitySortSheet } from './ActivitySortSheet'
import { isFilterApplied, searchDates } from './activitySearch'
import { useActivityResults } from './useActivityResults'

export const ActivityResultsScreen: ScreenOf<SavedParams | undefined> = () => {
  const dispatch = useAppDispatch()
  const filters = useAppSelector(({ activities }) => activities.filters)
  const list = useRef<FlashListRef<ActivityProduct>>(null)
  const sortSheet = useRef<SheetRef>(null)
  const tripSheet = useRef<SheetRef>(null)
  const hideTabBar = useScrolledDown()
  const [selectedSection, setSelectedSection] = useState(ResultSection.None)
  const results = useActivityResults(() => list.current?.scrollToOffset({ animated: true, offset: 0 }))
  const { place, date, destination, products, shown, total, facet, isLoading, firstFailure, retry } = results
  const { sortId, sort, paging, hasMore, loadMore } = results

  const handleSectionSelection = (id: ResultSection) => {
    if (id === ResultSection.Sort) {
      setSelectedSection(id)
      sortSheet.current?.present()
    } else if (!isLoading) openScreen('ExploreStack', { screen: 'ActivitiesFiltersModal' })
  }

  const openActivity = (item: ActivityProduct) =>
    openScreen('ExploreStack', { screen: 'ActivityDetails', params: { item, destination } })

  const saveActivity = (item: ActivityProduct) => {
    dispatch(setEntity({ ...savedActivity(item, destination, date), selectedDestination: destination }))
    tripSheet.current?.present()
  }

  const content = () => {
    if (isLoading) return <ActivityResultsLoader />
    if (firstFailure) {
      return (
        <NotLoaded
          error={firstFailure}
          isFetching={false}
          isTitle
          onRetry={retry}
          title="The activities couldn't be loaded"
        />
      )
    }
    const count = (
      <Text
        aria-level={1}
        h6
        role="heading"
        style={styles.count}
      >{`${formatNumber(total || shown.length)} results found`}</Text>
    )
    if (!products.length) {
      return (
        <View style={styles.nothing}>
          {count}
          <EmptySearchResult
            buttonText="Modify your search"
            handleButtonPress={() => openScreen('ExploreStack', { screen: 'ExploreSearch' })}
          />
        </View>
      )
    }
    return (
      <FlashList
        data={shown}
        // Fast scrolling would otherwise reach rows that aren't rendered yet.
        drawDistance={SCREEN_HEIGHT}
        keyExtractor={({ productCode }) => productCode}
        // Otherwise the list follows the visible item when the order changes.
        maintainVisibleContentPosition={{ disabled: true }}
        ListEmptyComponent={
          hasMore ? null : (
            <Text h6_1 style={styles.none}>
              None of the activities fits your filters.
            </Text>
          )
        }
        ListFooterComponent={
          <View style={styles.end}>
            {paging === 'running' ? <LoadingSpinner color={colorPalette.cyan[900]} /> : null}
            {paging === 'failed' ? (
              <Button onPress={() => void loadMore()} style={styles.retry} text="Try again" type="tertiary" />
            ) : null}
          </View>
        }
        ListHeaderComponent={count}
        onEndReached={() => {
          // After a failed page only "Try again" repeats the request.
          if (paging === 'idle') void loadMore()
        }}
        onEndReachedThreshold={0.5}
        onScroll={hideTabBar}
        ref={list}
        renderItem={({ item }) => <ActivityRow item={item} onOpen={openActivity} onSave={saveActivity} />}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      />
    )
  }

  return (
    <View style={styles.screen}>
      <ActivityHeader
        handleSectionSelection={handleSectionSelection}
        isFilterApplied={isFilterApplied(filters, facet)}
        isSortChanged={sortId > 0}
        selectedSection={selectedSection}
        summary={searchDates(date)}
        title={place.formatted_address}
      />
      {content()}
      <ActivitySortSheet
        onChange={index => {
          if (index < 0) setSelectedSection(ResultSection.None)
        }}
        onSortChange={sort}
        ref={sortSheet}
        sortId={sortId}
      />
      <AddToTripSheet
        closeSheet={() => tripSheet.current?.close()}
        description={searchDates(date)}
        entityType="activity"
        ref={tripSheet}
      />
    </View>
  )
}

type RowProps = {
  item: ActivityProduct
  onOpen: (item: ActivityProduct) => void
  onSave: (item: ActivityProduct) => void
}

const ActivityRow = ({ item, onOpen, onSave }: RowProps) => (
  <View style={styles.row}>
    <ActivityCard activity={item} onCardPress={() => onOpen(item)} onPlusPress={() => onSave(item)} />
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  count: { fontWeight: '700', paddingVertical: normalize(14), textAlign: 'center' },
  nothing: { backgroundColor: colorPalette.black[200], flex: 1 },
  row: { paddingBottom: normalize(24) },
  none: { color: colorPalette.black[500], padding: normalize(32), textAlign: 'center' },
  retry: { alignSelf: 'center' },
  // Leaves room for the menu button.
  end: { alignItems: 'center', minHeight: normalize(90), paddingTop: normalize(8) },
})
