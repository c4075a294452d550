import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { formatCalendarDate } from '@/services/utils/dates'
import { Dropdown, Input, InputPhone, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { CheckedField } from '../CheckedField'
import { checkoutStyles } from '../checkoutStyles'
import { GreenTick } from '../GreenTick'
import { RequiredField } from '../RequiredField'
import { type Guest, type GuestField, isValidEmail, isValidName, mistakeOf, suppliedName, titlesOf } from './guests'

type Props = {
  guest: Guest
  /** Says what is missing, not only where. */
  showsMistakes: boolean
  onChange: (field: GuestField, value: string, onlyIfEmpty?: boolean) => void
  onBirthDatePress: () => void
  /** Lets the page lead to a question that is still open. */
  placeOf: (field: GuestField) => Ref<View>
}

export const GuestForm = ({ guest, showsMistakes, onChange, onBirthDatePress, placeOf }: Props) => {
  const titles = titlesOf(guest)

  const checkedField = (
    field: 'GivenName' | 'Surname' | 'Email',
    label: string,
    isValid: (text: string) => boolean,
  ) => (
    <View ref={placeOf(field)}>
      <CheckedField
        autoCapitalize={field === 'Email' ? 'none' : 'words'}
        error={!isValid(guest[field])}
        errorText={showsMistakes ? mistakeOf[field](guest[field]) : undefined}
        isDone={isValid(guest[field])}
        keyboardType={field === 'Email' ? 'email-address' : 'default'}
        label={label}
        onChange={text => onChange(field, text)}
        value={guest[field]}
      />
      {field === 'Email' ? null : <SuppliedName name={guest[field]} />}
    </View>
  )

  return (
    <View style={styles.form}>
      <View ref={placeOf('NamePrefix')}>
        <RequiredField label="Title">
          <Dropdown
            headerName="Select Title:"
            onChange={title => onChange('NamePrefix', title)}
            options={titles.map(title => ({ label: title, value: title }))}
            placeholderText="Select Title"
            // The picker stands on its first row without reporting it.
            setShowRoomsSheet={() => onChange('NamePrefix', titles[0]!, true)}
            value={guest.NamePrefix}
          />
        </RequiredField>
      </View>
      {checkedField('GivenName', 'First Name', isValidName)}
      {checkedField('Surname', 'Last Name', isValidName)}
      {checkedField('Email', 'Email Address', isValidEmail)}
      <View ref={placeOf('Phone')}>
        <RequiredField label="Mobile Number">
          <InputPhone
            keyboardType="phone-pad"
            onChange={number => onChange('Phone', number)}
            placeholder="Phone number*"
            value={guest.Phone}
          />
        </RequiredField>
      </View>
      <View ref={placeOf('BirthDate')}>
        <Input
          editable={false}
          error={showsMistakes && !guest.BirthDate}
          errorText="Add date of birth"
          iconRight={guest.BirthDate ? <GreenTick /> : undefined}
          onInputPress={onBirthDatePress}
          placeholder="Birthday"
          value={formatCalendarDate(guest.BirthDate, 'MM/dd/yyyy')}
        />
      </View>
    </View>
  )
}

/** Suppliers write some names otherwise than people do. */
const SuppliedName = ({ name }: { name: string }) =>
  isValidName(name) && suppliedName(name) !== name.trim() ? (
    <Text aria-live="polite" body_2 style={[checkoutStyles.quiet, styles.supplied]}>
      {`On the booking: ${suppliedName(name)}`}
    </Text>
  ) : null

const styles = StyleSheet.create({
  form: { gap: normalize(14), marginTop: normalize(12) },
  supplied: { marginTop: normalize(4) },
})
