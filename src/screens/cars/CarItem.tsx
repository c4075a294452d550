/*
 * Draws one car offer as a card, with the price and rate name taken from the rate that shownRate
 * picks. Branch ids are looked up in the offer's own locations or, without these, in those of the
 * search results in the store. The heart and the terms link first put a quoted copy of the car in
 * the store and then open the sheet or screen. One piece of state says which sheet is mounted: an
 * effect presents it, and closing it clears the state, which unmounts it again.
 */
import TickGreen from '@assets/marks/TickGreen.png'
import { Image } from 'expo-image'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import { pushScreen } from '@/platform/navigation'
import { AddToTripSheet } from '@/screens/trip-plan'
import type { CarLocation, CarSearchForm } from '@/services/records/cars'
import { setCarListDetail } from '@/services/store/carsSlice'
import { useAppDispatch, useAppSelector, useAppStore } from '@/services/store/hooks'
import { setEntity } from '@/services/store/tripsSlice'
import { formatToDollar } from '@/services/utils/prices'
import { Text } from '@/ui'
import { MoreButton } from '@/ui/button/RoundButton'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'
import { DateChip } from '@/ui/tiles/DateChip'
import { Purchased } from '@/ui/tiles/Purchased'

import { CarRateSheet } from './CarRateSheet'
import { CarSpecs } from './CarSpecs'
import { addressOf, type CarOffer, generateDescription, isOneWay, locationOf, toSavedCar, withQuote } from './carOffers'
import { carPanel } from './carPanel'
import { rateName, shownRate } from './carRates'
import { InfoPill } from './InfoPill'
import { OperatorLogo } from './OperatorLogo'
import { SaveCarButton } from './SaveCarButton'

type Props = {
  item: CarOffer
  /** Search form of the results; enables the heart. */
  searchReq?: CarSearchForm | ''
  /** Shows the more button instead of the heart. */
  showMore?: boolean
  /**
   * Belongs to the more button, so it has no effect without `showMore`.
   */
  onPlusPress?: () => void
  /** Not called for presses on the card's own controls. */
  onPress?: () => void
  /** Shows the drop-off line even when both branches are the same. */
  isDifferentDropOff?: boolean
  /**
   * Fills the heart whatever the saved marks say, and adds the purchased mark below the rate.
   */
  purchased?: boolean
  displayDate?: string
}

export const CarItem = ({
  item,
  searchReq,
  showMore = false,
  onPlusPress,
  onPress,
  isDifferentDropOff = false,
  purchased = false,
  displayDate,
}: Props) => {
  const dispatch = useAppDispatch()
  const store = useAppStore()
  // Selected rather than read once, so that the branch lines follow when the results change.
  const found = useAppSelector(({ cars }) => cars.data.Locations)
  // Sheets are mounted on demand, since a list may hold hundreds of cards.
  const [sheet, setSheet] = useState<'rate' | 'save'>()
  // Both sheets can share this ref, since `sheet` holds one value and so at most one of them is
  // mounted.
  const sheetRef = useRef<SheetRef>(null)
  // The ref is empty until the chosen sheet has been rendered, so presenting it has to wait for
  // the render after setSheet.
  useEffect(() => {
    if (sheet) sheetRef.current?.present()
  }, [sheet])
  const { Name, Class, Logo, Operator, SippOptions = [], PickupLocationId, DropoffLocationId } = item
  // Falls back for a missing list, not for an empty one. A saved copy brings its own list, so its
  // branches are found even when the store holds another search.
  const locations = item.Locations ?? found
  // isOneWay compares the ids as texts: 12 and "12" are the same branch, and the drop-off line
  // then appears only if the caller asks for it.
  const hasDropOff = isDifferentDropOff || isOneWay(item)
  // Without a basic or inclusive rate, the price is 0 and the name falls back to "Basic Rate". The
  // total is shown only when it exceeds the price: 40 and 120 give two lines, 40 and 40 give one.
  const { Type, Price = 0, Total = 0 } = shownRate(item) ?? {}

  // Runs on a press, so an offer without a quote of its own gets the one the store holds at that
  // moment.
  const quoted = () => withQuote(item, store.getState().cars.data)
  // Without this reset, a second press on the same control would set the value already held, the
  // effect would not run again, and no sheet would open.
  const closed = () => setSheet(undefined)

  // AddToTripSheet gets no car in its props, so the car has to be in the store before the sheet is
  // mounted.
  const save = (form: CarSearchForm) => {
    // Spread after the form, so the store's `searchCar` replaces any that the form holds.
    const { searchCar } = store.getState().cars.carSearchRequest
    dispatch(setEntity(toSavedCar(quoted(), { ...form, searchCar })))
    setSheet('save')
  }

  // The screen's parameters name just a tab, so the car goes ahead of it through the store.
  const openTerms = () => {
    dispatch(setCarListDetail(quoted()))
    pushScreen('ExploreStack', { screen: 'CarDetailsAndTermsInfo', params: { activeTabId: 2 } })
  }

  return (
    <View style={carPanel}>
      <Pressable
        disabled={!onPress}
        onPress={onPress}
        role={onPress && 'button'}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={[styles.badges, (showMore || searchReq) && styles.besideCorner]}>
          <InfoPill text={Class} />
          {displayDate ? <DateChip text={displayDate} /> : null}
        </View>
        <View style={styles.car}>
          <View style={styles.names}>
            <Text h5 numberOfLines={3} style={styles.bold}>
              {Name}
            </Text>
            <Text body_2 style={styles.quiet}>
              or similar
            </Text>
          </View>
          <Image contentFit="contain" recyclingKey={Logo} source={Logo} style={styles.picture} />
        </View>
        <View style={styles.specs}>
          <CarSpecs item={item} />
        </View>
        <Branch location={locationOf(locations, PickupLocationId)} />
        {hasDropOff ? <Branch location={locationOf(locations, DropoffLocationId)} /> : null}
        {SippOptions.length ? (
          <View>
            {SippOptions.map(option => (
              <View key={option} style={styles.line}>
                <Image source={TickGreen} style={styles.tick} />
                <Text body_2 style={styles.option}>
                  {option}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
      </Pressable>
      {/* Same action as the part above, which is the one exposed to keyboards and screen readers. */}
      <Pressable accessible={false} disabled={!onPress} onPress={onPress} style={styles.foot} tabIndex={-1}>
        <View style={styles.company}>
          <OperatorLogo logo={Operator.Logo} name={Operator.Name} />
          <Text body_2 onPress={openTerms} role="link" style={styles.terms}>
            Terms & Conditions
          </Text>
        </View>
        <View style={styles.prices}>
          <Text h4 style={styles.bold}>
            {formatToDollar(Price)}
          </Text>
          {Total > Price ? <Text body_2>{`Total: ${formatToDollar(Total)}`}</Text> : null}
          <Pressable
            aria-label={`${rateName(Type)}: what it includes`}
            hitSlop={8}
            onPress={() => setSheet('rate')}
            role="button"
            style={({ pressed }) => [styles.rate, pressed && styles.pressed]}
          >
            <Text body_2 style={styles.quiet}>
              {rateName(Type)}
            </Text>
            <Icon color={colorPalette.cyan[900]} name="InfoCircle" size={normalize(18)} />
          </Pressable>
          {purchased ? <Purchased /> : null}
        </View>
      </Pressable>
      <View pointerEvents="box-none" style={styles.corner}>
        {showMore ? (
          <MoreButton aria-label={`More for ${Name}`} onPress={onPlusPress} />
        ) : searchReq ? (
          <SaveCarButton item={item} onPress={() => save(searchReq)} purchased={purchased} />
        ) : null}
      </View>
      {sheet === 'rate' ? <CarRateSheet car={item} onClosed={closed} ref={sheetRef} /> : null}
      {sheet === 'save' && searchReq ? (
        <AddToTripSheet
          closeSheet={() => sheetRef.current?.close()}
          description={generateDescription(searchReq)}
          entityType="car"
          onChange={index => index < 0 && closed()}
          ref={sheetRef}
        />
      ) : null}
    </View>
  )
}

/**
 * An id that matches no location leaves the line out instead of showing an empty address.
 */
const Branch = ({ location }: { location: CarLocation | undefined }) =>
  location ? (
    <View style={styles.branch}>
      <Icon color={colorPalette.cyan[900]} name="Explore" size={normalize(20)} />
      <Text body_2 style={styles.address}>
        {`${addressOf(location)}.`}
      </Text>
    </View>
  ) : null

/**
 * `corner` lies over the card and takes no room in its layout, so `besideCorner` keeps the badges
 * clear of the button: 14 of padding and 40 of margin end them 54 from the card's edge, before
 * scaling.
 */
const styles = StyleSheet.create({
  body: { gap: normalize(12), padding: normalize(14) },
  pressed: { opacity: 0.75 },
  badges: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: normalize(8) },
  besideCorner: { marginRight: normalize(40), minHeight: normalize(30) },
  car: { alignItems: 'center', flexDirection: 'row', gap: normalize(10) },
  names: { flex: 1, gap: 2 },
  bold: { fontWeight: '700' },
  quiet: { color: colorPalette.black[500] },
  picture: { height: normalize(86), width: normalize(140) },
  specs: { columnGap: normalize(16), flexDirection: 'row', flexWrap: 'wrap', rowGap: normalize(8) },
  branch: { flexDirection: 'row', gap: normalize(8) },
  address: { flex: 1 },
  line: { flexDirection: 'row', gap: normalize(6) },
  tick: { height: normalize(18), width: normalize(18) },
  option: { color: colorPalette.success[800], flex: 1 },
  foot: {
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: normalize(12),
    justifyContent: 'space-between',
    padding: normalize(14),
  },
  company: { alignItems: 'flex-start', justifyContent: 'space-between' },
  // Enlarges the touch target, since a press beside it opens the car.
  terms: {
    color: colorPalette.black[500],
    marginBottom: -normalize(14),
    marginLeft: -normalize(14),
    padding: normalize(14),
    textDecorationLine: 'underline',
  },
  prices: { alignItems: 'flex-end', gap: 2 },
  rate: { alignItems: 'center', flexDirection: 'row', gap: normalize(4) },
  corner: { position: 'absolute', right: normalize(12), top: normalize(12) },
})
