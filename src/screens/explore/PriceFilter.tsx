/*
 * Lets the user limit the nightly price by typing or by dragging, and keeps the two in step. Each
 * change goes through choose, which tells the parent at once and writes the range to the stays
 * slice, delayed for the slider and immediate for the fields. The thumbs follow the stored range,
 * while the fields have their own text so that half-typed input can stand. In the parent's price,
 * 0 means that a bound isn't set, and the ends of the scale take its place.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { setPriceRange } from '@/services/store/staysSlice'
import { formatToDollar } from '@/services/utils/prices'
import { Input } from '@/ui'
import { RangeSlider } from '@/ui/choices/RangeSlider'
import { normalize } from '@/ui/theme'

import { type PriceChoice, type PriceScale, TOP_PRICE, typedUpperPrice, validatePriceInput } from './stayFilters'

type Props = {
  scale: PriceScale
  price: PriceChoice
  onChange: (price: PriceChoice) => void
  /** Called when a drag starts or ends, so that the page can stop scrolling. */
  onDrag: (isDragging: boolean) => void
}

/**
 * A drag can report many stops in a row. The store is written once no further change has come for
 * this long.
 */
const STORE_DELAY_MS = 300
/**
 * Text form of the top price. The upper field compares its text with this to show it with a dollar
 * sign and a plus.
 */
const TOP = String(TOP_PRICE)

/**
 * True for an unset bound of 0 and for one that reaches the end of the scale. With a highest price
 * of 400 and a larger TOP_PRICE, 400 is unlimited and 399 isn't.
 */
const isUnlimited = (upper: number, { highest }: PriceScale) => !upper || upper >= Math.min(TOP_PRICE, highest)

/** Price range per night, as two fields and a slider. */
export const PriceFilter = ({ scale, price, onChange, onDrag }: Props) => {
  const dispatch = useAppDispatch()
  const [storedLower, storedUpper] = useAppSelector(({ stays }) => stays.filters.priceRange.values)
  // The slider's values are indexes of the stops, which aligns its thumbs with the histogram's bars.
  const { snapPoints } = scale
  const last = snapPoints.length - 1
  // The thumbs round outwards so that the stored range stays inside them. With stops 0, 50 and
  // 100, a stored range of 70 to 80 puts the left thumb on index 1 and the right one on index 2.
  // The Math.max turns the -1 of a failed search into the first stop.
  const left = Math.max(
    0,
    snapPoints.findLastIndex(stop => stop <= (storedLower || scale.lowest)),
  )
  const right = isUnlimited(storedUpper, scale) ? last : snapPoints.findIndex(stop => stop >= storedUpper)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // "Clear all" remounts this component, and a pending change would move the slider again.
  useEffect(() => () => clearTimeout(timer.current), [])

  const lower = price.minPrice || scale.lowest
  const upper = price.maxPrice || scale.highest
  // The upper price is rounded up and the lower one down, so the shown range never looks narrower
  // than the applied one: 49.6 to 120.2 reads as 49 to 121.
  const upperTextOf = (value: number) => (value >= TOP_PRICE ? TOP : String(Math.ceil(value)))
  // A bound at the end of the scale leaves its field empty, so that the placeholder shows instead.
  const [lowerText, setLowerText] = useState(lower === scale.lowest ? '' : String(Math.floor(lower)))
  const [upperText, setUpperText] = useState(upper === scale.highest ? '' : upperTextOf(upper))

  // Clearing the timer comes before either way of storing. Otherwise a drag's pending range could
  // land after a newer typed one and undo it.
  const choose = (next: PriceChoice, delay = 0) => {
    onChange(next)
    clearTimeout(timer.current)
    const store = () =>
      dispatch(setPriceRange({ values: [next.minPrice || scale.lowest, next.maxPrice || scale.highest] }))
    if (delay) timer.current = setTimeout(store, delay)
    else store()
  }

  // Applies while the typed text is not a valid bound.
  const lastValid = useRef(price)
  // Applied while typing, not on blur: on phones, a press on a button doesn't blur the field first.
  const typeLower = (text: string) => {
    setLowerText(text)
    const isBound = validatePriceInput(text, true, scale, [lower, upper])
    // A valid text applies its number, an empty one removes the bound with 0, and anything else
    // goes back to lastValid. That ref moves on blur and on sliding, not while typing: if it holds
    // 50, typing 80 applies 80, and an invalid text after that applies 50 again.
    choose({ ...price, minPrice: isBound ? Number.parseInt(text, 10) : text ? lastValid.current.minPrice : 0 })
  }
  const typeUpper = (next: string) => {
    const text = typedUpperPrice(upperText, next)
    setUpperText(text)
    const isBound = validatePriceInput(text, false, scale, [lower, upper])
    // A number at or above the top of the scale is stored as the highest price, which counts as no
    // limit. With a ceiling of 300 below TOP_PRICE, typing 300 does this.
    const bound = Number(text) >= Math.min(TOP_PRICE, scale.ceiling) ? scale.highest : Number(text)
    choose({ ...price, maxPrice: isBound ? bound : text ? lastValid.current.maxPrice : 0 })
  }
  // On blur, a rejected text gives way to the bound that is really applied. Empty fields are left
  // empty, so their placeholders stay.
  const resetTexts = () => {
    lastValid.current = price
    if (lowerText && Number.parseInt(lowerText, 10) !== lower) setLowerText(String(Math.floor(lower)))
    if (upperText) setUpperText(upperTextOf(upper))
  }

  // A thumb that didn't move keeps its exact price instead of snapping to its stop. With stops 0,
  // 50 and 100 and a typed minimum of 70, the left thumb sits on 50; moving just the right one
  // must leave the minimum at 70.
  const slide = ([from = 0, to = last]: number[]) => {
    const next = {
      minPrice: from === left ? price.minPrice || storedLower : from ? (snapPoints[from] ?? 0) : scale.lowest,
      // The last stop means no upper limit.
      maxPrice: to === right ? price.maxPrice || storedUpper : to < last ? (snapPoints[to] ?? 0) : scale.highest,
    }
    if (next.minPrice !== lower) setLowerText(String(Math.floor(next.minPrice)))
    if (next.maxPrice !== upper) setUpperText(upperTextOf(next.maxPrice))
    lastValid.current = next
    choose(next, STORE_DELAY_MS)
  }

  return (
    <View style={styles.filter}>
      <View style={styles.fields}>
        <View aria-label="Lowest price" role="group" style={styles.field}>
          <Input
            keyboardType="numeric"
            onBlur={resetTexts}
            onChange={typeLower}
            placeholder={formatToDollar(scale.floor, true)}
            value={lowerText}
          />
        </View>
        <View aria-label="Highest price" role="group" style={styles.field}>
          <Input
            keyboardType="numeric"
            onBlur={resetTexts}
            onChange={typeUpper}
            placeholder={scale.ceiling > TOP_PRICE ? `$${TOP}+` : formatToDollar(scale.ceiling, true)}
            value={upperText === TOP ? `$${TOP}+` : upperText}
          />
        </View>
      </View>
      {scale.floor < TOP_PRICE ? (
        <RangeSlider
          bars={scale.bars}
          labels={['Lowest price', 'Highest price']}
          maximum={last}
          minimum={0}
          onChange={slide}
          onDragEnd={() => onDrag(false)}
          onDragStart={() => onDrag(true)}
          textOf={stop => (stop < last ? formatToDollar(snapPoints[stop]) : formatToDollar(scale.ceiling))}
          values={[left, right]}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  filter: { gap: normalize(20) },
  fields: { flexDirection: 'row', gap: normalize(14) },
  field: { flex: 1 },
})
