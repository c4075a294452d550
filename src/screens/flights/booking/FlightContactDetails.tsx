import tick from '@assets/marks/TickGreen.png'
import traveler from '@assets/marks/traveler.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles } from '@/screens/booking'
import { TripPlanCheckoutHeader } from '@/screens/trip-plan'
import type { PlanStep } from '@/services/records/routes'
import { updateContactDetails } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { Button, Input, InputPhone, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { colorPalette, normalize } from '@/ui/theme'

import { contactRules } from './travelerRules'

export const FlightContactDetails: ScreenOf<PlanStep | undefined> = ({ route: { params } }) => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive)
  const { Email, Phone } = useAppSelector(({ flights }) => flights.contactDetails)
  const dispatch = useAppDispatch()
  const { control, canSubmit, submit } = useTextForm({
    rules: contactRules,
    start: { Email, Phone },
    canStay: true,
    onSubmit: contact => {
      dispatch(updateContactDetails(contact))
      goBack()
    },
  })

  return (
    <View style={styles.page}>
      {isBulkBookingActive ? (
        <TripPlanCheckoutHeader currentActiveBookingItem={params?.currentActiveBookingItem} />
      ) : (
        <CheckoutHeader title="Traveler Contact details" />
      )}
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <View style={styles.title}>
          <Image source={traveler} style={styles.mark} />
          <Text h5 role="heading" style={checkoutStyles.heading}>
            Contact Details
          </Text>
        </View>
        <FormField control={control} name="Email">
          {field => (
            <Input
              {...field}
              autoCapitalize="none"
              iconRight={field.value ? <Image source={tick} style={styles.tick} /> : undefined}
              keyboardType="email-address"
              placeholder="Your email address"
            />
          )}
        </FormField>
        <FormField control={control} name="Phone">
          {field => (
            <InputPhone {...field} keyboardType="phone-pad" onSubmitEditing={submit} placeholder="Your phone number" />
          )}
        </FormField>
      </KeyboardScrollView>
      <ScreenFooter>
        <Button disabled={!canSubmit} fullWidth onPress={submit} text="Done" />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(14), padding: normalize(16) },
  title: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), marginBottom: normalize(4) },
  mark: { height: normalize(28), width: normalize(28) },
  tick: { height: normalize(20), marginRight: normalize(12), width: normalize(20) },
})
