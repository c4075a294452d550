import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { HotelResult, HotelSearchRequest } from '@/services/records/hotels'
import { storeDate, storeDestination, storeRooms } from '@/services/store/bookingSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { setSearchRequestDtoAction } from '@/services/store/staysSlice'
import { dayText, getNumberOfNights } from '@/services/utils/dates'
import { getHotelsSearchRequestBody } from '@/services/utils/getHotelsSearchRequestBody'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { HotelDetailsSearch, type StayForm } from './HotelDetailsSearch'

type Params = {
  hotel: HotelResult
  /** The deal's dates; the user selects dates without them. */
  checkInDate?: string
  checkOutDate?: string
  showOnlyDetails?: boolean
}

const cityOf = ({ CityId, CityName, CountryName }: HotelResult): HotelSearchRequest['Destination'] => ({
  cityId: CityId,
  text: CityName,
  text2: `${CityName}, ${CountryName}`,
  value: CityName.slice(0, 3).toUpperCase(),
  category: '',
})

export const HotelDealSearchParams: ScreenOf<Params> = ({ route: { params } }) => {
  const { hotel, checkInDate, checkOutDate } = params
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [form, setForm] = useState<StayForm>(() =>
    checkInDate && checkOutDate
      ? {
          CheckInDate: dayText(checkInDate),
          CheckOutDate: dayText(checkOutDate),
          Rooms: [{ AdultsCount: 1, KidsAges: [] }],
        }
      : {},
  )
  const { CheckInDate, CheckOutDate, Rooms } = form
  const isComplete = Boolean(CheckInDate && CheckOutDate && Rooms)

  useEffect(() => {
    if (hotel.CityId) dispatch(storeDestination(cityOf(hotel) ?? {}))
  }, [dispatch, hotel])

  // Also on focus: screens above may have stored another request.
  useEffect(() => {
    if (!isFocused || !CheckInDate || !CheckOutDate || !Rooms) return
    const request = getHotelsSearchRequestBody(hotel.CityId, hotel.HotelId, CheckInDate, CheckOutDate, Rooms)
    dispatch(setSearchRequestDtoAction(request))
    dispatch(storeDate({ CheckInDate: dayText(CheckInDate), CheckOutDate: dayText(CheckOutDate) }))
    dispatch(storeRooms(Rooms))
  }, [CheckInDate, CheckOutDate, Rooms, dispatch, hotel, isFocused])

  const openHotel = () =>
    openScreen('ExploreStack', {
      screen: 'HotelDetails',
      params: {
        item: hotel,
        numberOfRooms: Rooms?.length || 1,
        numberOfNights: getNumberOfNights(CheckInDate, CheckOutDate),
        showOnlyDetails: false,
      },
    })

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Dates and Room Selection" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text h6 style={styles.hint}>
          Please confirm your travel dates and guest information.
        </Text>
        <HotelDetailsSearch searchParams={form} setSearchParams={setForm} />
      </ScrollView>
      <ScreenFooter>
        <Button disabled={!isComplete} onPress={openHotel} style={styles.button} text="Continue" />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(16), padding: normalize(16) },
  hint: { fontWeight: '700' },
  button: { alignSelf: 'flex-end' },
})
