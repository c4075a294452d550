import amex from '@assets/marks/amex.png'
import mastercard from '@assets/marks/mastercard.png'
import visa from '@assets/marks/visa.png'
import { Image } from 'expo-image'
import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { showAlert } from '@/platform/alert'
import { SheetBackdrop, type SheetBackdropProps, SheetScrollView } from '@/platform/sheet'
import type { BillingAddress } from '@/services/records/bookings'
import { Button, Text } from '@/ui'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'

import { checkoutStyles } from '../checkoutStyles'
import { checkBillingAddressValidation } from './billingAddress'
import { CardBillingAddress } from './CardBillingAddress'
import { CreditCardInput } from './CreditCardInput'
import { emptyCard } from './cardForm'
import type { EnteredCard } from './cardPayment'

type FormProps = {
  startAddress: Partial<BillingAddress>
  onAddress: (address: Partial<BillingAddress>) => void
  onPay: (card: EnteredCard) => void
  disabled: boolean
}

type Props = Pick<FormProps, 'onPay'> & { disabled?: boolean; ref?: Ref<SheetRef> }

const Dim = (props: SheetBackdropProps) => (
  <SheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} opacity={0.6} />
)

/** The app's own card sheet. Only the billing address is kept when it closes. */
export const CreditCardModal = ({ onPay, disabled = false, ref }: Props) => {
  const [address, setAddress] = useState<Partial<BillingAddress>>({})
  return (
    <BottomSheetModal
      accessibilityLabel="Cards"
      backdropComponent={Dim}
      keyboardBlurBehavior="none"
      ref={ref}
      snapPoints={['80%']}
    >
      <CardForm disabled={disabled} onAddress={setAddress} onPay={onPay} startAddress={address} />
    </BottomSheetModal>
  )
}

const marks = { 'american-express': amex, mastercard, visa }

const renderCard = (type = '') =>
  type in marks ? (
    <Image accessible accessibilityLabel={type} source={marks[type as keyof typeof marks]} style={styles.mark} />
  ) : null

const renderLabel = (label: string) => (
  <Text body_2 style={[checkoutStyles.bold, styles.label]}>
    {label}
    <Text style={checkoutStyles.required}>{' *'}</Text>
  </Text>
)

// Holds its own state: props reach the content of a phone's sheet a render late, which loses fast input.
const CardForm = ({ startAddress, onAddress, onPay, disabled }: FormProps) => {
  const { bottom } = useSafeAreaInsets()
  const [card, setCard] = useState(emptyCard)
  const [billingAddress, setBillingAddress] = useState(startAddress)
  const [isValidAddress, setValidAddress] = useState(() => checkBillingAddressValidation(startAddress))
  const [isProcessing, setProcessing] = useState(false)

  const isComplete = card.valid && isValidAddress
  const pay = () => {
    if (!checkBillingAddressValidation(billingAddress)) return
    setProcessing(true)
    onPay({ creditData: card.values, billingAddress })
  }

  return (
    <SheetScrollView
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.head}>
        <Text h4 role="heading" style={checkoutStyles.heading}>
          Cards
        </Text>
        <View style={styles.marks}>
          {[amex, mastercard, visa].map((mark, index) => (
            <Image key={index} source={mark} style={styles.mark} />
          ))}
        </View>
      </View>
      <CreditCardInput
        autoFocus
        labels={{ number: 'CARD NUMBER', expiry: 'EXPIRY', cvc: 'CVC/CCV' }}
        onChange={setCard}
        renderCard={renderCard}
        renderLabel={renderLabel}
        style={styles.card}
      />
      <CardBillingAddress
        billingAddress={billingAddress}
        setBillingAddress={next => {
          setBillingAddress(next)
          onAddress(next)
        }}
        setIsValidBillingAddress={setValidAddress}
      />
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <Button
          disabled={isProcessing || disabled || !isComplete}
          fullWidth
          onPress={pay}
          onRefusedPress={isComplete ? undefined : () => showAlert('Please fill all the fields')}
          text={isProcessing ? 'Processing...' : 'Pay'}
        />
      </View>
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 120 },
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    paddingTop: normalize(12),
  },
  marks: { flexDirection: 'row', gap: normalize(6) },
  mark: { height: normalize(24), width: normalize(35) },
  card: { paddingHorizontal: normalize(16), paddingTop: normalize(16) },
  label: { marginBottom: normalize(6) },
  footer: { paddingHorizontal: normalize(16) },
})
