/*
 * Lets the user narrow the activities by price, free cancellation, duration and interests. The
 * choices live in the store, not in this screen: rows, switch and slider dispatch each change and
 * then show what the store holds. usePrices merges the chosen prices with those of the search, and
 * both the modal and its slider call it. The only local state is whether the slider is being
 * dragged.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { FilterFrame, FilterRow, FilterSection } from '@/screens/explore'
import { setFilters, shouldScrollUp, toggleDuration, toggleInterests } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { duration as durations } from '@/services/utils/options'
import { formatNumber } from '@/services/utils/prices'
import { Button, Switch, Text } from '@/ui'
import { RangeSlider } from '@/ui/choices/RangeSlider'
import { normalize } from '@/ui/theme'

import { activityInterestTags } from './activityInterestTags'

/**
 * Stands in as the upper end of the slider when the search gave no highest price.
 */
const DEFAULT_HIGHEST = 100
const HIGHEST_SHOWN = 1000

const formatPrice = (price: number) => `$${formatNumber(Math.round(price))}`
/**
 * From 1000 on the label is open-ended: 1250 shows as "$1000+", while 640.4 is rounded to 640.
 * Only the label changes; the stored price stays 1250.
 */
const upperText = (price: number) => (price >= HIGHEST_SHOWN ? `$${HIGHEST_SHOWN}+` : formatPrice(price))

/** The chosen range, else the price range of the search. */
const usePrices = () => {
  const chosen = useAppSelector(({ activities }) => activities.filters.pricing)
  const facet = useAppSelector(({ activities }) => activities.facets.pricing)
  const floor = facet?.minPrice || 0
  // The || also replaces a highest price of 0, and isCeilingKnown is false in just the same cases,
  // so it tells a real ceiling from the default.
  const ceiling = facet?.maxPrice || DEFAULT_HIGHEST
  // An empty choice falls back to the search's range: with prices from 20 to 300, [] gives 20 and
  // 300, while [50, 200] is kept.
  const [low = floor, high = ceiling] = chosen
  return { chosen, floor, ceiling, isCeilingKnown: Boolean(facet?.maxPrice), low, high }
}

/** Each choice filters the loaded list at once; "Show results" also repeats the search. */
export const ActivityFilterModal: ScreenOf = () => {
  const dispatch = useAppDispatch()
  const { interests, duration, freeCancellation } = useAppSelector(({ activities }) => activities.filters)
  const { floor, ceiling, isCeilingKnown, low, high } = usePrices()
  // Scrolling is off during a drag, because the frame could otherwise take over the gesture from
  // the slider.
  const [isDragging, setDragging] = useState(false)
  // With no prices chosen, low and high equal floor and ceiling, so the price adds nothing here.
  // Without filters onClear is undefined.
  const hasFilters =
    interests.length > 0 || duration.length > 0 || freeCancellation || low !== floor || high !== ceiling

  const clearAll = () =>
    dispatch(
      setFilters({
        // The default ceiling would hide the activities above it.
        pricing: isCeilingKnown ? [Math.trunc(floor), Math.trunc(ceiling)] : [],
        interests: [],
        duration: [],
        deals: false,
        freeCancellation: false,
      }),
    )

  // There is nothing left to apply, since the store already holds the choices. The scroll flag is
  // set before leaving, so the screen behind finds it when it is shown again.
  const showResults = () => {
    dispatch(shouldScrollUp(true))
    goBack()
  }

  return (
    <FilterFrame
      clearText="Clear all"
      footer={<Button fullWidth onPress={showResults} text="Show results" />}
      onClear={hasFilters ? clearAll : undefined}
      scrollEnabled={!isDragging}
      title="Filter By"
    >
      <FilterSection title="Price range">
        <SliderContainer onDrag={setDragging} />
        <View style={styles.switch}>
          <Text body_1 style={styles.text}>
            Free cancellation available
          </Text>
          <Switch
            aria-label="Free cancellation available"
            isSwitchedOn={freeCancellation ?? false}
            onSwitch={isOn => dispatch(setFilters({ freeCancellation: isOn }))}
          />
        </View>
      </FilterSection>
      <FilterSection title="Duration">
        {durations.map(({ id, name }) => (
          <FilterRow
            isChosen={duration.includes(id)}
            key={id}
            name={name}
            onPress={() => dispatch(toggleDuration(id))}
          />
        ))}
      </FilterSection>
      <FilterSection title="Interests">
        {activityInterestTags.map(([id, name]) => (
          <FilterRow
            isChosen={interests.includes(id)}
            key={id}
            name={name}
            onPress={() => dispatch(toggleInterests(id))}
          />
        ))}
      </FilterSection>
    </FilterFrame>
  )
}

/**
 * The scale widens to hold a choice outside the search's range. A chosen upper price of 400 over a
 * ceiling of 250.9 gives a maximum of 400, and a chosen lower price of 15 under a floor of 20.6
 * gives a minimum of 15.
 */
const SliderContainer = ({ onDrag }: { onDrag: (isDragging: boolean) => void }) => {
  const dispatch = useAppDispatch()
  const { chosen, floor, ceiling, low, high } = usePrices()
  return (
    <>
      <Text body_1>{`${formatPrice(low)} - ${upperText(high)}`}</Text>
      <RangeSlider
        labels={['Lowest price', 'Highest price']}
        maximum={Math.max(Math.trunc(ceiling), chosen[1] ?? 0)}
        minimum={Math.min(Math.trunc(floor), low)}
        onChange={pricing => dispatch(setFilters({ pricing }))}
        onDragEnd={() => onDrag(false)}
        onDragStart={() => onDrag(true)}
        step={2}
        textOf={formatPrice}
        values={[low, high]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  switch: { alignItems: 'center', flexDirection: 'row', gap: normalize(16), justifyContent: 'space-between' },
  text: { flex: 1 },
})
