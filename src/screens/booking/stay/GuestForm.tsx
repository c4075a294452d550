import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import tick from '@assets/marks/TickGreen.png'
import { formatCalendarDate } from '@/services/utils/dates'
import { Dropdown, Input, InputPhone, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { type Guest, type GuestField, isValidEmail, isValidName, mistakeOf, titlesOf } from './guests'

type Props = {
  guest: Guest
  /** Says what is missing, not only where. */
  showsMistakes: boolean
  onChange: (field: GuestField, value: string, onlyIfEmpty?: boolean) => void
  onBirthDatePress: () => void
}

const Tick = () => <Image source={tick} style={styles.tick} />

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text body_1 style={checkoutStyles.bold}>
      {label}
      <Text style={checkoutStyles.required}>{' *'}</Text>
    </Text>
    {children}
  </View>
)

export const GuestForm = ({ guest, showsMistakes, onChange, onBirthDatePress }: Props) => {
  const titles = titlesOf(guest)

  const checkedField = (field: 'GivenName' | 'Surname' | 'Email', label: string, isValid: (text: string) => boolean) => (
    <Field label={label}>
      <Input
        autoCapitalize={field === 'Email' ? 'none' : 'words'}
        error={!isValid(guest[field])}
        errorText={showsMistakes ? mistakeOf[field](guest[field]) : undefined}
        iconRight={isValid(guest[field]) ? <Tick /> : undefined}
        keyboardType={field === 'Email' ? 'email-address' : 'default'}
        onChange={text => onChange(field, text)}
        placeholder={label}
        value={guest[field]}
      />
    </Field>
  )

  return (
    <View style={styles.form}>
      <Field label="Title">
        <Dropdown
          headerName="Select Title:"
          onChange={title => onChange('NamePrefix', title)}
          options={titles.map(title => ({ label: title, value: title }))}
          placeholderText="Select Title"
          // The picker stands on its first row without reporting it.
          setShowRoomsSheet={() => onChange('NamePrefix', titles[0]!, true)}
          value={guest.NamePrefix}
        />
      </Field>
      {checkedField('GivenName', 'First Name', isValidName)}
      {checkedField('Surname', 'Last Name', isValidName)}
      {checkedField('Email', 'Email Address', isValidEmail)}
      <Field label="Mobile Number">
        <InputPhone
          keyboardType="phone-pad"
          onChange={number => onChange('Phone', number)}
          placeholder="Phone number*"
          value={guest.Phone}
        />
      </Field>
      <Input
        editable={false}
        error={showsMistakes && !guest.BirthDate}
        errorText="Add date of birth"
        iconRight={guest.BirthDate ? <Tick /> : undefined}
        onInputPress={onBirthDatePress}
        placeholder="Birthday"
        value={formatCalendarDate(guest.BirthDate, 'MM/dd/yyyy')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14), marginTop: normalize(12) },
  field: { gap: normalize(6) },
  tick: { height: normalize(20), marginRight: normalize(12), width: normalize(20) },
})
