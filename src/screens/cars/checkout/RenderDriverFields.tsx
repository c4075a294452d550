import { StyleSheet, View } from 'react-native'

import { CheckedField, isValidEmail, RequiredField } from '@/screens/booking'
import { Dropdown, InputPhone } from '@/ui'
import { normalize } from '@/ui/theme'

import { type CarDriverDetails, isDriverAge, isSeatCount, readCount } from './driver'

type Props = {
  userDetails: CarDriverDetails
  setUserDetails: (changes: Partial<CarDriverDetails>) => void
  /** Seat count of the car. */
  Passengers?: number
}

const titles = ['Mr.', 'Mrs.', 'Ms.'].map(title => ({ label: title, value: title }))
const MIN_PHONE_LENGTH = 6

export const RenderDriverFields = ({ userDetails, setUserDetails, Passengers }: Props) => {
  const { NamePrefix, GivenName, Surname, Age, Email, Phone, FlightNumber, Passengers: passengers } = userDetails
  return (
    <View style={styles.form}>
      <RequiredField label="Title">
        <Dropdown
          headerName="Select Title:"
          onChange={title => setUserDetails({ NamePrefix: title })}
          options={titles}
          value={NamePrefix}
        />
      </RequiredField>
      <CheckedField
        autoCapitalize="words"
        label="First Name"
        onChange={text => setUserDetails({ GivenName: text })}
        value={GivenName}
      />
      <CheckedField
        autoCapitalize="words"
        label="Last Name"
        onChange={text => setUserDetails({ Surname: text })}
        value={Surname}
      />
      <CheckedField
        error={Age !== undefined && !isDriverAge(Age)}
        errorText="Driver’s age must be 25-69"
        isDone={isDriverAge(Age)}
        label="Age"
        onChange={text => setUserDetails({ Age: readCount(text) })}
        value={Age === undefined ? '' : String(Age)}
      />
      <CheckedField
        autoCapitalize="none"
        errorText={Email && !isValidEmail(Email) ? 'Invalid Email' : undefined}
        isDone={isValidEmail(Email)}
        isTrimmed
        label="Email Address"
        onChange={text => setUserDetails({ Email: text })}
        touched
        value={Email}
      />
      <RequiredField label="Mobile Number">
        <InputPhone
          errorText={Phone.length < MIN_PHONE_LENGTH ? 'Invalid Number' : undefined}
          onChange={number => setUserDetails({ Phone: number })}
          placeholder="Mobile Number"
          touched
          value={Phone}
        />
      </RequiredField>
      <CheckedField
        isDone={isSeatCount(passengers, Passengers)}
        label="Passengers"
        onChange={text => setUserDetails({ Passengers: readCount(text) })}
        value={passengers === undefined ? '' : String(passengers)}
      />
      <CheckedField
        isRequired={false}
        label="Flight number (Optional)"
        onChange={text => setUserDetails({ FlightNumber: text })}
        placeholder="Flight number"
        value={FlightNumber}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: normalize(20) } })
