import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useExploreContext } from '@/services/contexts/ExploreContext'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { useAppDispatch, useAppStore } from '@/services/store/hooks'
import { setMapFilters, setPriceRange, setShouldFiltersReset } from '@/services/store/staysSlice'
import { setTags } from '@/services/store/tripsSlice'
import { getNumberOfNights } from '@/services/utils/dates'
import { Button, Input, StarRating, Tag, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useAction } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { FilterRow, FilterSection, FirstEntries } from './FilterSection'
import { PriceFilter } from './PriceFilter'
import {
  choicesOf,
  clearedChoices,
  countChoices,
  filterOf,
  priceScaleOf,
  replaceTimeFormats,
  resultsLabel,
  type StayFilterChoices,
} from './stayFilters'

type Params = {
  /** The search whose results are narrowed. */
  searchRequest?: HotelSearchRequest
  searchSessionId?: string
}

const toggled = <Entry,>(list: Entry[], entry: Entry) =>
  list.includes(entry) ? list.filter(other => other !== entry) : [...list, entry]

/** Narrows the hotels of the current search. */
export const FiltersModal: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const { top } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  const store = useAppStore()
  const { hotelsResult, selectedFilters, getCityHotelsV2, getHotelsMapV2 } = useExploreContext()
  const { run, isRunning } = useAction()
  const { searchRequest } = params ?? {}
  const nights = getNumberOfNights(searchRequest?.CheckInDate, searchRequest?.CheckOutDate) || 1
  const { Filters: facets } = hotelsResult
  const scale = priceScaleOf(facets?.priceRangeFilter, nights)

  const amenitiesInForce = () => store.getState().trips.tripsSearchParams.filter.facilitisFilter
  const [choices, setChoices] = useState<StayFilterChoices>(() =>
    store.getState().stays.shouldFiltersReset ? clearedChoices(scale) : choicesOf(selectedFilters, amenitiesInForce(), nights),
  )
  // The price fields hold what is typed, and begin anew when all is cleared.
  const [clearings, setClearings] = useState(0)
  const [isDragging, setDragging] = useState(false)

  const storePrice = ({ price }: StayFilterChoices) =>
    dispatch(setPriceRange({ values: [price.minPrice || scale.lowest, price.maxPrice || scale.highest] }))
  const begin = useEffectEvent(() => {
    storePrice(choices)
    dispatch(setShouldFiltersReset(false))
  })
  useEffect(() => begin(), [])

  const change = (fields: Partial<StayFilterChoices>) => setChoices(before => ({ ...before, ...fields }))
  const count = countChoices(choices, scale)

  const clearAllFilters = () => {
    const cleared = clearedChoices(scale)
    setChoices(cleared)
    storePrice(cleared)
    setClearings(clearings + 1)
  }

  const handleShowResultsV2 = () =>
    run(
      async () => {
        const hadAmenities = amenitiesInForce().length > 0
        const filter = filterOf(choices, { facets, nights, hadAmenities })
        const request = { ...searchRequest, RequestType: 'FILTER', filter, page: 0 } as const
        const { searchSessionId = '' } = hotelsResult
        await getCityHotelsV2(request, searchSessionId)
        // The map and the next opening go by what is in force, so a filter that failed isn't kept.
        if (filter.facilitisFilter) dispatch(setTags(filter.facilitisFilter))
        dispatch(setMapFilters(filter))
        getHotelsMapV2(searchSessionId, request).catch((error: unknown) => console.warn('No hotels for the map:', error))
      },
      { onDone: goBack },
    )

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Pressable
          aria-disabled={!count}
          disabled={!count}
          onPress={clearAllFilters}
          role="button"
          style={[styles.clear, !count && styles.off]}
        >
          <Text body_1 style={styles.clearText}>
            Clear all
          </Text>
        </Pressable>
        <Text aria-live="polite" body_1 numberOfLines={1} role="heading" style={styles.title}>
          {count ? `${count} Attribute${count > 1 ? 's' : ''} Selected` : 'Filter by'}
        </Text>
        <View style={styles.close}>
          <Icon accessibilityLabel="Close" name="Close" onPress={goBack} size={normalize(24)} />
        </View>
      </View>

      <ScrollView
        contentContainerStyle={styles.sections}
        keyboardShouldPersistTaps="handled"
        scrollEnabled={!isDragging}
        showsVerticalScrollIndicator={false}
      >
        <FilterSection title="Hotel name">
          <Input
            iconRight={
              choices.hotelName ? (
                <View style={styles.empty}>
                  <Icon
                    accessibilityLabel="Clear the name"
                    color={colorPalette.black[500]}
                    name="Close"
                    onPress={() => change({ hotelName: '' })}
                    size={normalize(18)}
                  />
                </View>
              ) : undefined
            }
            onChange={hotelName => change({ hotelName })}
            placeholder="Enter hotel name"
            value={choices.hotelName}
          />
        </FilterSection>
        <FilterSection title="Price range">
          <PriceFilter
            key={clearings}
            onChange={price => change({ price })}
            onDrag={setDragging}
            price={choices.price}
            scale={scale}
          />
        </FilterSection>
        <FilterSection title="Property type">
          <FirstEntries
            entries={facets?.propertyCategoryFilters}
            most={5}
            render={entries => (
              <View style={styles.pills}>
                {entries.map(({ category, count: hotels }) => (
                  <Tag
                    active={choices.categories.includes(category)}
                    count={hotels}
                    filter
                    key={category}
                    label={hotels > 1 ? `${category}s` : category}
                    onPress={() => change({ categories: toggled(choices.categories, category) })}
                  />
                ))}
              </View>
            )}
          />
        </FilterSection>
        <FilterSection title="Amenities">
          <FirstEntries
            entries={facets?.facilitiesFilter}
            most={4}
            render={entries =>
              entries.map(({ facilityId, facility, count: hotels }) => (
                <FilterRow
                  count={hotels}
                  isChosen={choices.amenities.includes(String(facilityId))}
                  key={facilityId}
                  name={replaceTimeFormats(facility)}
                  onPress={() => change({ amenities: toggled(choices.amenities, String(facilityId)) })}
                />
              ))
            }
          />
        </FilterSection>
        <FilterSection title="Landmarks">
          <FirstEntries
            entries={facets?.locationIdFilter}
            most={4}
            render={entries =>
              entries.map(({ locationId, locationName, count: hotels }) => (
                <FilterRow
                  count={hotels}
                  isChosen={choices.landmarks.includes(locationId)}
                  key={locationId}
                  name={locationName}
                  onPress={() => change({ landmarks: toggled(choices.landmarks, locationId) })}
                />
              ))
            }
          />
        </FilterSection>
        <FilterSection title="Ratings">
          <View style={styles.pills}>
            {facets?.ratingFilter.map(({ rating, count: hotels }) => (
              <StarRating
                active={choices.ratings.includes(rating)}
                count={hotels}
                key={rating}
                onPress={() => change({ ratings: toggled(choices.ratings, rating) })}
                starQuantity={rating}
              />
            ))}
          </View>
        </FilterSection>
        <FilterSection isLast title="Reviews">
          <View style={styles.pills}>
            {facets?.trustYouFilter.map(({ trustYou, count: hotels }) => (
              <Tag
                active={choices.reviews.includes(trustYou)}
                count={hotels}
                filter
                key={trustYou}
                label={trustYou}
                onPress={() => change({ reviews: toggled(choices.reviews, trustYou) })}
              />
            ))}
          </View>
        </FilterSection>
      </ScrollView>

      <ScreenFooter>
        <Button
          disabled={isRunning}
          fullWidth
          loader={isRunning}
          onPress={() => void handleShowResultsV2()}
          text={resultsLabel(choices, scale, hotelsResult)}
          type="primary"
        />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  header: {
    alignItems: 'center',
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: normalize(56),
    paddingHorizontal: normalize(22),
  },
  clear: { justifyContent: 'center', minHeight: 44, width: normalize(72) },
  off: { opacity: 0.4 },
  clearText: { color: colorPalette.cyan[900], fontWeight: '600' },
  title: { flex: 1, fontWeight: '700', textAlign: 'center' },
  close: { alignItems: 'flex-end', width: normalize(72) },
  sections: { paddingBottom: normalize(16), paddingHorizontal: normalize(22) },
  empty: { alignItems: 'center', width: 44 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(10) },
})
