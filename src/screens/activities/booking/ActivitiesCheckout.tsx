import { useState } from 'react'
import { View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { CheckoutHeader, checkoutStyles, PriceFooter, useBooking } from '@/screens/booking'
import type { ActivityBookableItem } from '@/services/records/activities'
import type { ActivityEntity } from '@/services/records/trips'
import { useAppSelector, useAppStore } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { toggled } from '@/services/utils/toggled'
import { Button } from '@/ui'
import { FormArea } from '@/ui/forms/FormArea'

import { ActivityFinePrint } from './ActivityFinePrint'
import { ActivityPerBookingQuestionsForm } from './ActivityPerBookingQuestionsForm'
import { AdditionalDetails } from './AdditionalDetails'
import { activityEnvelope } from './activityEnvelope'
import { type AskedFor, questionsOf } from './askedQuestions'
import { isFormComplete } from './isFormComplete'
import { travelerCount } from './party'
import { Section } from './Section'
import { languagesOf, TourLanguage } from './TourLanguage'
import type { TourParams } from './TourOptions'
import { TravelerSection } from './TravelerSection'
import { useAnswerPickers } from './useAnswerPickers'

const PICKUP = 'Pickup included'

type Params = TourParams & { selectedProductOption: ActivityBookableItem }

export const ActivitiesCheckout: ScreenOf<Params> = ({ route: { params } }) => {
  const { activity, selectedProductOption: ticket, currentActiveBookingItem = 1 } = params
  const store = useAppStore()
  const { intiateBooking, isBooking } = useBooking(useScreen())
  const { pickers, sheets } = useAnswerPickers()
  const { travelers, bookerInfo2, perBookingQuestions, tourLanguage } = useAppSelector(({ activities }) => activities)
  const [openSections, setOpenSections] = useState([0])

  const option = activity.productOptions?.find(
    ({ productOptionCode }) => productOptionCode === ticket.productOptionCode,
  )
  const guides = option?.languageGuides ?? []
  const languages = languagesOf(guides)
  // The stored language can belong to a ticket with other guides.
  const LanguageCode = languages.find(({ value }) => value === tourLanguage)?.value ?? ''
  const { perTraveler, perBooking } = questionsOf(activity.bookingQuestions)
  const asked: AskedFor = {
    questions: perBooking,
    answers: perBookingQuestions,
    logistics: activity.logistics,
    pickupIncluded: option?.description.includes(PICKUP) ?? false,
  }
  const isComplete =
    isFormComplete({ travelers: bookerInfo2, questions: perTraveler, asked }) && (!languages.length || LanguageCode)

  const goOn = () => {
    const { activities: state, bulkBooking } = store.getState()
    const item = bulkBooking.isBulkBookingActive ? bulkBooking.bookingData[currentActiveBookingItem - 1] : undefined
    const planned = item?.EntityType === 'activity' ? (item.EntityInfo as ActivityEntity) : undefined
    const answers = state.perBookingQuestions
    const envelope = activityEnvelope({
      activity,
      ticket,
      guides,
      LanguageCode,
      asked: { ...asked, answers },
      state,
      planned,
    })
    void intiateBooking(envelope, 'ActivitiesPayment', { currentActiveBookingItem })
  }

  return (
    <View style={checkoutStyles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} step={3} steps={5} title="Personal info" />
      <KeyboardScrollView>
        <FormArea isSending={isBooking} style={checkoutStyles.content}>
          <Section title="Traveler(s) details">
            <View>
              {Array.from({ length: travelerCount(travelers) }, (_, index) => (
                <TravelerSection
                  index={index}
                  isOpen={openSections.includes(index)}
                  key={index}
                  onToggle={() => setOpenSections(toggled(openSections, index))}
                  pickers={pickers}
                  questions={perTraveler}
                />
              ))}
            </View>
          </Section>
          {perBooking.length ? <ActivityPerBookingQuestionsForm asked={asked} pickers={pickers} /> : null}
          <TourLanguage guides={guides} LanguageCode={LanguageCode} />
          <AdditionalDetails supplierName={activity.supplier.name} />
          <ActivityFinePrint />
        </FormArea>
      </KeyboardScrollView>
      <PriceFooter
        below="Includes taxes and fees"
        price={formatToDollar(ticket.totalPrice.price.recommendedRetailPrice)}
      >
        <Button disabled={!isComplete || isBooking} fullWidth loader={isBooking} onPress={goOn} text="Next step" />
      </PriceFooter>
      {sheets}
    </View>
  )
}
