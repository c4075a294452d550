import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native'

import type { BillingAddress } from '@/services/records/bookings'
import { countries } from '@/services/utils/places'
import { Dropdown, Input, Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { changeAddress, checkBillingAddressValidation, statesOf } from './billingAddress'

type Props = {
  billingAddress: Partial<BillingAddress>
  setBillingAddress: (address: Partial<BillingAddress>) => void
  setIsValidBillingAddress: (isValid: boolean) => void
  onInputFocus?: (field?: 'cardHolderName' | 'zipCode') => void
}

const autoFill: Partial<Record<keyof BillingAddress, TextInputProps['autoComplete']>> = {
  cardHolderName: 'cc-name',
  address: 'address-line1',
  apartment: 'address-line2',
  zipCode: 'postal-code',
}

type BlockProps = { label: string; isRequired?: boolean; isLargeStar?: boolean; children: ReactNode }

const Block = ({ label, isRequired = true, isLargeStar = false, children }: BlockProps) => (
  <View style={styles.block}>
    <Text body_2 style={checkoutStyles.bold}>
      {label}
      {isRequired ? (
        <Text h6={isLargeStar} style={checkoutStyles.required}>
          {' *'}
        </Text>
      ) : null}
    </Text>
    {children}
  </View>
)

/** The caller holds the address. */
export const CardBillingAddress = ({
  billingAddress,
  setBillingAddress,
  setIsValidBillingAddress,
  onInputFocus,
}: Props) => {
  const states = statesOf(billingAddress.countryRegion)
  // Autofill changes several fields before the next render.
  const latest = useRef(billingAddress)
  useLayoutEffect(() => {
    latest.current = billingAddress
  }, [billingAddress])

  const handleInputChange = (field: keyof BillingAddress, value: string) => {
    const next = changeAddress(latest.current, field, value)
    latest.current = next
    setBillingAddress(next)
    setIsValidBillingAddress(checkBillingAddressValidation(next))
  }

  const textField = (field: keyof BillingAddress, placeholder: string, focusName?: 'cardHolderName' | 'zipCode') => (
    <Input
      autoComplete={autoFill[field]}
      onChange={text => handleInputChange(field, text)}
      onFocusOnPress={() => onInputFocus?.(focusName)}
      placeholder={placeholder}
      value={billingAddress[field]}
    />
  )

  return (
    <View style={styles.form}>
      <Block isLargeStar label="CARD HOLDER NAME">
        {textField('cardHolderName', 'Card Holder Name', 'cardHolderName')}
      </Block>
      <Text h4 role="heading" style={[checkoutStyles.heading, styles.heading]}>
        Billing address
      </Text>
      <Block label="COUNTRY">
        <Dropdown
          headerName="Select Country:"
          onChange={value => handleInputChange('countryRegion', value)}
          options={countries}
          placeholderText="Select Country"
          // The wheel reports changes only, not the row it starts on.
          setShowRoomsSheet={() => {
            if (!billingAddress.countryRegion) handleInputChange('countryRegion', countries[0]!.value)
          }}
          value={billingAddress.countryRegion}
        />
      </Block>
      <Block label="ADDRESS">{textField('address', 'Enter Address')}</Block>
      <Block isRequired={false} label="APARTMENT/SUITE">
        {textField('apartment', 'Apartment/Suite')}
      </Block>
      <Block label="CITY">{textField('city', 'City')}</Block>
      <View style={styles.row}>
        {states ? (
          <View style={styles.half}>
            <Block label="STATE">
              <Dropdown
                headerName="Select State:"
                onChange={value => handleInputChange('state', value)}
                options={states}
                placeholderText="Select State"
                setShowRoomsSheet={() => {
                  Keyboard.dismiss()
                  if (!billingAddress.state) handleInputChange('state', states[0]!.value)
                }}
                value={billingAddress.state}
              />
            </Block>
          </View>
        ) : null}
        <View style={styles.half}>
          <Block label="ZIP CODE">{textField('zipCode', 'Zip Code', 'zipCode')}</Block>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  form: { padding: normalize(16) },
  block: { gap: normalize(6), marginBottom: 16 },
  heading: { marginBottom: 15, marginTop: 4 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
})
