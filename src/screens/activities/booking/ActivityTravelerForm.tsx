import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { CheckedField, GreenTick, isValidEmail, RequiredField } from '@/screens/booking'
import type { ActivityTraveler } from '@/services/records/activities'
import { updateActivityBookerInfo2 } from '@/services/store/activitiesSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { countries } from '@/services/utils/places'
import { hasText } from '@/services/utils/texts'
import { InputPhone } from '@/ui'
import { Dropdown, type DropdownProps } from '@/ui/fields/Dropdown'
import { normalize } from '@/ui/theme'

import { ageBandOf } from './party'

type Field = 'NamePrefix' | 'GivenName' | 'Surname' | 'Email' | 'Phone' | 'CountryRegion'

type Props = {
  bookerInfo: Partial<ActivityTraveler>
  /** Index from 0. The first traveller's contact details apply to all. */
  id: number
}

const titlesOf = (bookerInfo: Props['bookerInfo']) =>
  (['CHILD', 'INFANT', 'YOUTH'].includes(ageBandOf(bookerInfo) ?? '')
    ? ['Mstr.', 'Miss.']
    : ['Mr.', 'Mrs.', 'Ms.']
  ).map(title => ({ label: title, value: title }))

const missing: Record<Field, string> = {
  NamePrefix: 'Title is required',
  GivenName: 'First name is required',
  Surname: 'Last name is required',
  Email: 'Email is required',
  Phone: 'Phone number is required',
  CountryRegion: 'Country is required',
}

export const ActivityTravelerForm = ({ bookerInfo, id }: Props) => {
  const dispatch = useAppDispatch()
  const [touched, setTouched] = useState<Field[]>([])

  const take = (field: Field) => (text: string) =>
    void dispatch(updateActivityBookerInfo2({ key: id, data: { [field]: text } }))
  const leave = (field: Field) => () => setTouched(before => [...before, field])

  const typed = (field: Field) => {
    const value = bookerInfo[field] ?? ''
    const isMistaken = field === 'Email' && !isValidEmail(value)
    return {
      errorText: hasText(value) ? (isMistaken ? 'Invalid email format' : undefined) : missing[field],
      onBlur: leave(field),
      onChange: take(field),
      touched: touched.includes(field),
      value,
    }
  }

  const choice = (field: Field, name: string, options: DropdownProps<string>['options']) => {
    const value = bookerInfo[field]
    return (
      <RequiredField errorText={value || !touched.includes(field) ? undefined : missing[field]} label={name}>
        <Dropdown
          headerName={`Select ${name}:`}
          onChange={take(field)}
          onClose={leave(field)}
          onDone={take(field)}
          options={options}
          placeholderText={`Select ${name}`}
          value={value}
        />
      </RequiredField>
    )
  }

  return (
    <View style={styles.form}>
      {choice('NamePrefix', 'Title', titlesOf(bookerInfo))}
      <CheckedField {...typed('GivenName')} autoCapitalize="words" label="First Name" />
      <CheckedField {...typed('Surname')} autoCapitalize="words" label="Last Name" />
      {id === 0 ? (
        <>
          <CheckedField {...typed('Email')} autoCapitalize="none" keyboardType="email-address" label="Email Address" />
          <RequiredField label="Mobile Number">
            <View>
              <InputPhone {...typed('Phone')} placeholder="Mobile Number" />
              <View style={styles.phoneTick}>{bookerInfo.Phone ? <GreenTick /> : null}</View>
            </View>
          </RequiredField>
          {choice('CountryRegion', 'Country', countries)}
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14) },
  // `InputPhone` has no `iconRight`.
  phoneTick: {
    height: normalize(45),
    justifyContent: 'center',
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
})
