import tick from '@assets/marks/TickGreen.png'
import traveler from '@assets/marks/traveler.png'
import warning from '@assets/marks/warning.png'
import { subYears } from 'date-fns'
import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { BirthDateSheet, CheckoutHeader, checkoutStyles } from '@/screens/booking'
import type { FlightTraveler } from '@/services/records/flights'
import type { PlanStep } from '@/services/records/routes'
import { updateTraveler } from '@/services/store/flightsSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { formatCalendarDate } from '@/services/utils/dates'
import { Button, Input, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { FormField } from '@/ui/forms/FormField'
import { useTextForm } from '@/ui/forms/useTextForm'
import { Icon } from '@/ui/icon'
import { CardModal } from '@/ui/popups/CardModal'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { GenderSheet } from './GenderSheet'
import { travelerRules } from './travelerRules'

type Params = PlanStep & {
  /** Position in the list, from 1. */
  index: number
  /** Key in the list: "traveler-1". */
  travelerName: string
  travelerType: 'Adult' | 'Child' | 'Infant'
}

const numbers = {
  flight_traveller_number: {
    placeholder: 'Known Traveller Number (optional)',
    maxLength: 10,
    title: 'Known Traveler Number',
    text: 'If you are eligible Global Entry, NEXUS, or SENTRI member, enter your Known Traveler Number (PASS ID) in this field',
  },
  flight_redress_number: {
    placeholder: 'Redress Number (optional)',
    maxLength: 7,
    title: 'Redress Number',
    text: 'If you have filed an inquiry and received a Redress Number from the Department of Homeland Security (DHS), enter your Redress Number in this field',
  },
} as const

type NumberField = keyof typeof numbers
type Answer = NumberField | 'GivenName' | 'Surname' | 'BirthDate' | 'Gender'

const Tick = () => <Image source={tick} style={styles.tick} />
const tickFor = (value: string | undefined) => (value ? <Tick /> : undefined)

export const FlightTravelerDetail: ScreenOf<Params> = ({ route: { params } }) => (
  // Two quick presses on the list open the same screen with two travellers: the key resets the form.
  <TravelerForm key={params.travelerName} {...params} />
)

const TravelerForm = ({ index, travelerName, travelerType, currentActiveBookingItem = 1 }: Params) => {
  const dispatch = useAppDispatch()
  const stored: Partial<FlightTraveler> = useAppSelector(({ flights }) => flights.travelers[travelerName]) ?? {}
  const write = (field: Answer, value: string) => dispatch(updateTraveler({ travelerName, field, value }))

  // Changes are stored at once, so "Done" compares the form with the record as it was on opening.
  const [opened] = useState(stored)
  const [firstName = '', ...middleNames] = (opened.GivenName ?? '').trim().split(' ')
  const form = useTextForm({
    rules: travelerRules,
    start: {
      GivenName: firstName,
      MiddleName: middleNames.join(' '),
      Surname: opened.Surname ?? '',
      BirthDate: opened.BirthDate ?? '',
      flight_traveller_number: opened.flight_traveller_number ?? '',
      flight_redress_number: opened.flight_redress_number ?? '',
    },
    onSubmit: ({ GivenName, MiddleName }) => {
      write('GivenName', MiddleName ? `${GivenName} ${MiddleName}`.trim() : GivenName)
      goBack()
    },
  })

  const genders = useRef<SheetRef>(null)
  const birthday = useRef<SheetRef>(null)
  const [explained, setExplained] = useState<NumberField>()
  const today = new Date()
  const latest = travelerType === 'Adult' ? subYears(today, 18) : today

  return (
    <View style={styles.page}>
      <CheckoutHeader currentActiveBookingItem={currentActiveBookingItem} title="Traveler details" />
      <KeyboardScrollView bottomOffset={80} bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.notice}>
          <Image source={warning} style={styles.mark} />
          <View style={styles.texts}>
            <Text body_1 style={checkoutStyles.bold}>
              Double-check your details
            </Text>
            <Text body_1>
              Make sure your details match your passport or ID. Some airlines don&apos;t allow changes after booking.
            </Text>
          </View>
        </View>
        <View style={styles.title}>
          <Image source={traveler} style={styles.mark} />
          <View style={styles.texts}>
            <Text h5 role="heading" style={checkoutStyles.heading}>
              {`Traveler ${index}`}
            </Text>
            <Text body_1 style={checkoutStyles.quiet}>
              {travelerType}
            </Text>
          </View>
        </View>
        <FormField control={form.control} name="GivenName">
          {field => (
            <Input {...field} autoCapitalize="words" iconRight={tickFor(field.value)} placeholder="First name" />
          )}
        </FormField>
        <FormField control={form.control} name="MiddleName">
          {field => (
            <Input
              {...field}
              autoCapitalize="words"
              iconRight={tickFor(field.value)}
              placeholder="Middle name(s) (optional)"
            />
          )}
        </FormField>
        <FormField control={form.control} name="Surname">
          {({ onChange, ...field }) => (
            <Input
              {...field}
              autoCapitalize="words"
              iconRight={tickFor(field.value)}
              onChange={text => {
                onChange(text)
                write('Surname', text)
              }}
              placeholder="Last name"
            />
          )}
        </FormField>
        <View style={styles.gender}>
          <Input
            editable={false}
            iconRight={tickFor(stored.Gender)}
            onInputPress={() => genders.current?.present()}
            placeholder="Gender specified on your passport/ID"
            value={stored.Gender}
          />
          <Text body_2 style={checkoutStyles.quiet}>
            We&apos;re currently required by airlines and providers to ask for this information
          </Text>
        </View>
        <FormField control={form.control} name="BirthDate">
          {({ onChange, value, ...field }) => (
            <>
              <Input
                {...field}
                editable={false}
                iconRight={tickFor(value)}
                onInputPress={() => birthday.current?.present()}
                placeholder="Birthday"
                value={formatCalendarDate(value, 'MM/dd/yyyy')}
              />
              <BirthDateSheet
                latest={latest}
                onCancel={() => birthday.current?.dismiss()}
                onConfirm={day => {
                  onChange(day)
                  write('BirthDate', day)
                  birthday.current?.dismiss()
                }}
                ref={birthday}
                start={latest}
              />
            </>
          )}
        </FormField>
        {(Object.keys(numbers) as NumberField[]).map(name => (
          <FormField control={form.control} key={name} name={name}>
            {({ onChange, ...field }) => (
              <Input
                {...field}
                iconRight={
                  <Icon
                    accessibilityLabel={`About the ${numbers[name].title}`}
                    color={colorPalette.cyan[900]}
                    name="InfoCircle"
                    onPress={() => setExplained(name)}
                    size={normalize(20)}
                    style={styles.info}
                  />
                }
                maxLength={numbers[name].maxLength}
                onChange={text => {
                  onChange(text)
                  write(name, text)
                }}
                placeholder={numbers[name].placeholder}
              />
            )}
          </FormField>
        ))}
      </KeyboardScrollView>
      <ScreenFooter>
        <Button disabled={!form.canSubmit || !stored.Gender} fullWidth onPress={form.submit} text="Done" />
      </ScreenFooter>
      <GenderSheet onChoose={gender => write('Gender', gender)} ref={genders} value={stored.Gender} />
      {explained ? (
        <CardModal closesBeside label={numbers[explained].title} onClose={() => setExplained(undefined)}>
          <Text h5 role="heading" style={[checkoutStyles.heading, styles.centred]}>
            {numbers[explained].title}
          </Text>
          <Text body_1 style={styles.centred}>
            {numbers[explained].text}
          </Text>
        </CardModal>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(14), padding: normalize(16), paddingBottom: normalize(32) },
  notice: {
    backgroundColor: colorPalette.yellow[200],
    borderRadius: 10,
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(28), width: normalize(28) },
  texts: { flex: 1, gap: normalize(2) },
  title: { alignItems: 'center', flexDirection: 'row', gap: normalize(12), marginVertical: normalize(4) },
  tick: { height: normalize(20), marginRight: normalize(12), width: normalize(20) },
  gender: { gap: normalize(6) },
  info: { marginRight: normalize(12) },
  centred: { marginBottom: normalize(12), textAlign: 'center' },
})
