/*
 * Lets the user narrow a hotel search by name, price, property type, amenities, landmarks, stars
 * and reviews. `useStayFilters` owns the choices and supplies the available options with their
 * hotel counts. Each control reads its value from `choices` and reports an edit through `change`,
 * and the footer button hands over to the hook's own handler. The only state kept here is whether
 * the price control is being dragged.
 */
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { counted } from '@/services/utils/texts'
import { toggled } from '@/services/utils/toggled'
import { Button, Input, StarRating, Tag } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { FilterFrame } from './FilterFrame'
import { FilterRow, FilterSection, FirstEntries } from './FilterSection'
import { PriceFilter } from './PriceFilter'
import { replaceTimeFormats } from './stayFilters'
import { useStayFilters } from './useStayFilters'

/**
 * The route can be opened without these; the hook then receives undefined instead of a request.
 */
type Params = {
  /** The search whose results are filtered. */
  searchRequest?: HotelSearchRequest
  searchSessionId?: string
}

/**
 * `count` drives the header: at 0 the title is "Filter by" and no clear handler is passed, which
 * disables the button; above 0 the title states the number. `PriceFilter` is keyed by
 * `clearCount`, so a new value there mounts a fresh control and discards whatever state the old
 * one held. A property type's label gets an "s" for more than one hotel, but the stored choice
 * remains the plain category, so 12 hotels show "Hotels" and still toggle "Hotel".
 */
export const FiltersModal: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  // `change` receives only the field that was edited, and the list filters send the complete new
  // list built by `toggled`. Amenity ids are turned into strings both when testing and when
  // toggling, because `includes` compares strictly and a number would never match a string. While
  // `facets` is undefined, the sections built from it show just their titles. Once it is there,
  // `ratingFilter` and `trustYouFilter` must be arrays, since they are mapped directly, whereas
  // `FirstEntries` accepts an undefined list.
  const { choices, change, count, scale, facets, isRunning, clearCount, clearAllFilters, handleShowResultsV2, label } =
    useStayFilters(params?.searchRequest)
  // Switches off the page's scrolling during a drag, so that a finger drifting up or down on the
  // price control does not move the page.
  const [isDragging, setDragging] = useState(false)

  return (
    <FilterFrame
      clearText="Clear all"
      footer={
        <Button
          disabled={isRunning}
          fullWidth
          loader={isRunning}
          onPress={handleShowResultsV2}
          text={label}
          type="primary"
        />
      }
      isSending={isRunning}
      onClear={count ? clearAllFilters : undefined}
      scrollEnabled={!isDragging}
      title={count ? `${counted(count, 'Attribute')} Selected` : 'Filter by'}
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
                  onPress={() => {
                    // Emptying the name also removes this icon, which is drawn only beside a
                    // non-empty name.
                    change({ hotelName: '' })
                    Keyboard.dismiss()
                  }}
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
          key={clearCount}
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
    </FilterFrame>
  )
}

/**
 * The pills wrap onto further lines, and `gap` spaces those lines as well as the pills within one.
 */
const styles = StyleSheet.create({
  empty: { alignItems: 'center', width: 44 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(10) },
})
