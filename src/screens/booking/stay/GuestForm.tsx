import { StyleSheet, View } from 'react-native'

import { formatCalendarDate } from '@/services/utils/dates'
import { Dropdown, Input, InputPhone } from '@/ui'
import { normalize } from '@/ui/theme'

import { CheckedField } from '../CheckedField'
import { GreenTick } from '../GreenTick'
import { RequiredField } from '../RequiredField'
import { type Guest, type GuestField, isValidEmail, isValidName, mistakeOf, titlesOf } from './guests'

type Props = {
  guest: Guest
  /** Shows messages, not only red borders. */
  showsMistakes: boolean
  onChange: (field: GuestField, value: string, onlyIfEmpty?: boolean) => void
  onBirthDatePress: () => void
}

export const GuestForm = ({ guest, showsMistakes, onChange, onBirthDatePress }: Props) => {
  const titles = titlesOf(guest)

  const checkedField = (
    field: 'GivenName' | 'Surname' | 'Email',
    label: string,
    isValid: (text: string) => boolean,
  ) => (
    <CheckedField
      autoCapitalize={field === 'Email' ? 'none' : 'words'}
      error={!isValid(guest[field])}
      errorText={showsMistakes ? mistakeOf[field](guest[field]) : undefined}
      isDone={isValid(guest[field])}
      isTrimmed
      keyboardType={field === 'Email' ? 'email-address' : 'default'}
      label={label}
      onChange={text => onChange(field, text)}
      value={guest[field]}
    />
  )

  return (
    <View style={styles.form}>
      <RequiredField label="Title">
        <Dropdown
          headerName="Select Title:"
          onChange={title => onChange('NamePrefix', title)}
          options={titles.map(title => ({ label: title, value: title }))}
          placeholderText="Select Title"
          // The wheel reports changes only, not the row it starts on.
          setShowRoomsSheet={() => onChange('NamePrefix', titles[0]!, true)}
          value={guest.NamePrefix}
        />
      </RequiredField>
      {checkedField('GivenName', 'First Name', isValidName)}
      {checkedField('Surname', 'Last Name', isValidName)}
      {checkedField('Email', 'Email Address', isValidEmail)}
      <RequiredField label="Mobile Number">
        <InputPhone
          keyboardType="phone-pad"
          onChange={number => onChange('Phone', number)}
          placeholder="Phone number*"
          value={guest.Phone}
        />
      </RequiredField>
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
  )
}

const styles = StyleSheet.create({
  form: { gap: normalize(14), marginTop: normalize(12) },
})
