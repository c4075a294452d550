import { ScrollView, StyleSheet, View } from 'react-native'

import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles, PriceFooter, useBooking } from '@/screens/booking'
import type { CarLocation, CarSearchRequest } from '@/services/records/cars'
import type { PlanStep } from '@/services/records/routes'
import { formatToDollar } from '@/services/utils/prices'
import { counted } from '@/services/utils/texts'
import { Button, Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { normalize } from '@/ui/theme'

import { rentalCosts } from '../rentalCosts'
import { rentalSpan } from '../rentalTimes'
import { CarSummary } from './CarSummary'
import { carEnvelope } from './carEnvelope'
import { RentalPrice } from './RentalPrice'
import { RentalStages } from './RentalStages'
import { useChosenCar } from './useChosenCar'

export type CarTermsParams = PlanStep & {
  searchReq: CarSearchRequest
  /** Used when the chosen car has no `Locations`. */
  Locations?: CarLocation[]
}

export const CarRentalTerms: ScreenOf<CarTermsParams> = ({ route: { params } }) => {
  const { searchReq, Locations, currentActiveBookingItem = 1 } = params
  const { car, rateType, isOneWay, quoting } = useChosenCar(Locations)
  const { intiateBooking, isBooking } = useBooking(useScreen())
  const { days, Total } = rentalCosts(car, rateType)
  const { pickUp, dropOff } = rentalSpan(searchReq, 'EEE, dd MMM yyyy', ' - ')

  const book = () =>
    void intiateBooking(carEnvelope(car, rateType, searchReq), 'CarMainDriverDetails', { currentActiveBookingItem })

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader
        currentActiveBookingItem={currentActiveBookingItem}
        step={isOneWay ? 2 : 1}
        steps={isOneWay ? 4 : 3}
        title="Booking Summary"
      />
      <ScrollView contentContainerStyle={checkoutStyles.content} tabIndex={0}>
        <View style={[checkoutStyles.section, styles.summary]}>
          <Text h4 role="heading" style={checkoutStyles.heading}>
            Booking summary
          </Text>
          <CarSummary car={car} />
          <RentalStages
            stages={[
              { text: pickUp, address: car.pickupLocation?.Ad1 },
              { text: counted(days, 'day') },
              { text: dropOff, address: car.dropoffLocation?.Ad1 },
            ]}
          />
        </View>
        {Total ? (
          <RentalPrice rateType={rateType} rental={car} />
        ) : (
          <View style={checkoutStyles.section}>
            <NotLoaded {...quoting} title="The price couldn't be loaded" />
          </View>
        )}
      </ScrollView>
      <PriceFooter below={Total ? 'Includes taxes and fees' : undefined} price={Total ? formatToDollar(Total) : ''}>
        <Button disabled={isBooking || !Total} fullWidth loader={isBooking} onPress={book} text="Next steps" />
      </PriceFooter>
    </View>
  )
}

const styles = StyleSheet.create({ summary: { gap: normalize(16) } })
