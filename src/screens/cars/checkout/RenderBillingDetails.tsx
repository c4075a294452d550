import { StyleSheet, View } from 'react-native'

import { CheckedField, RequiredField } from '@/screens/booking'
import { countries } from '@/services/utils/places'
import { Dropdown } from '@/ui'
import { normalize } from '@/ui/theme'

import { type CarBillingDetails, provincesOf } from './driver'

type Props = {
  billingDetails: CarBillingDetails
  setBillingDetails: (changes: Partial<CarBillingDetails>) => void
}

const MAX_ADDRESS_LENGTH = 30

export const RenderBillingDetails = ({ billingDetails, setBillingDetails }: Props) => {
  const { Country, Province, Address1, Address2, City, ZipCode } = billingDetails
  const provinces = provincesOf(Country)
  return (
    <View style={styles.form}>
      <RequiredField label="Country">
        <Dropdown
          headerName="Select Country:"
          onChange={value => setBillingDetails({ Country: value })}
          options={countries}
          placeholderText="Select Country"
          // The picker starts on its first row without calling `onChange`.
          setShowRoomsSheet={() => {
            if (!Country) setBillingDetails({ Country: countries[0]!.value })
          }}
          value={Country}
        />
      </RequiredField>
      <CheckedField
        label="Address 1"
        maxLength={MAX_ADDRESS_LENGTH}
        onChange={text => setBillingDetails({ Address1: text })}
        placeholder="Enter Address 1"
        value={Address1}
      />
      <CheckedField
        isRequired={false}
        label="Address 2"
        maxLength={MAX_ADDRESS_LENGTH}
        onChange={text => setBillingDetails({ Address2: text })}
        placeholder="Enter Address 2"
        value={Address2}
      />
      <CheckedField
        label="City"
        onChange={text => setBillingDetails({ City: text })}
        placeholder="Enter City"
        value={City}
      />
      <CheckedField
        label="Zip code"
        onChange={text => setBillingDetails({ ZipCode: text })}
        placeholder="Enter Zip Code"
        value={ZipCode}
      />
      {provinces ? (
        <RequiredField label="Province">
          <Dropdown
            headerName="Select State:"
            onChange={value => setBillingDetails({ Province: value })}
            options={provinces}
            placeholderText="Select State"
            value={Province}
          />
        </RequiredField>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: normalize(20) } })
