import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import {
  behindSheet,
  CANCELLED_BY_SHOPPER,
  type PaymentAction,
  type PaymentComponent,
  type PaymentProviderProps,
} from '@/platform/paymentTypes'
import { defaultPaymentConfiguration } from '@/services/utils/payments'
import { Button } from '@/ui/button/Button'
import { BottomSheetModal, type SheetRef } from '@/ui/sheets/BottomSheetModal'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'

/** The mock backend decides by the name on the card. */
const holders = {
  Pay: 'Paula Planner',
  'Pay with a card that is refused': 'Declined',
  'Pay with a bank check': 'Challenged',
}

/** Mocks the payment provider's sheet for the mock backend. */
export const MockPayments = (props: PaymentProviderProps) => {
  const { amount, paymentMethods, children } = props
  const { bottom } = useSafeAreaInsets()
  const sheet = useRef<SheetRef>(null)
  const [check, setCheck] = useState<PaymentAction>()
  const [pressed, setPressed] = useState('')
  // Closing the sheet cancels the payment only while it waits for the shopper.
  const isOpen = useRef(false)
  // Callbacks can run many renders later.
  const latest = useRef(props)
  useLayoutEffect(() => {
    latest.current = props
  })

  const open = (next?: PaymentAction) => {
    setCheck(next)
    setPressed('')
    isOpen.current = true
    sheet.current?.present()
  }
  const component: PaymentComponent = {
    hide: () => {
      isOpen.current = false
      sheet.current?.dismiss()
    },
    handle: open,
  }
  const respond = (act: () => void) => {
    if (!isOpen.current) return
    isOpen.current = false
    act()
  }
  const submit = (holderName: string) =>
    latest.current.onSubmit({ paymentMethod: { type: 'scheme', holderName }, returnUrl: 'mock://payment' }, component)
  const confirm = () => {
    const paymentData = typeof check?.paymentData === 'string' ? check.paymentData : undefined
    latest.current.onAdditionalDetails({ details: { mock: 'yes' }, paymentData }, component)
  }
  const cancel = () =>
    latest.current.onError({ errorCode: CANCELLED_BY_SHOPPER, message: 'Payment canceled by shopper' }, component)

  const options: [name: string, act: () => void][] = check
    ? [['Confirm', confirm]]
    : Object.entries(holders).map(([name, holder]) => [name, () => submit(holder)])
  const price = new Intl.NumberFormat('en-US', { style: 'currency', currency: amount.currency }).format(
    amount.value / 100,
  )

  return (
    <>
      {children({
        startDropIn: () => {
          if (!paymentMethods || Array.isArray(paymentMethods)) throw new Error('There are no payment methods.')
          open()
        },
        componentOf: closeSheet => behindSheet(component, closeSheet),
      })}
      <BottomSheetModal accessibilityLabel="Payment" onDismissAction={() => respond(cancel)} ref={sheet}>
        <View style={[styles.content, { paddingBottom: bottom + 16 }]}>
          <View style={styles.head}>
            <Text body_1 style={styles.quiet}>
              {check ? 'Your bank asks you to confirm' : defaultPaymentConfiguration.merchantName}
            </Text>
            <Text h4 style={styles.price}>
              {price}
            </Text>
          </View>
          {options.map(([name, act], index) => (
            <Button
              disabled={pressed !== ''}
              fullWidth
              key={name}
              loader={pressed === name}
              onPress={() => {
                setPressed(name)
                respond(act)
              }}
              text={name}
              type={index ? 'secondary' : 'primary'}
            />
          ))}
          <Button fullWidth onPress={() => respond(cancel)} text="Cancel" type="tertiary" />
          <Text body_3 style={styles.quiet}>
            This is a mock payment: no money moves.
          </Text>
        </View>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  content: { gap: 4, paddingHorizontal: 16, paddingTop: 8 },
  head: { alignItems: 'center', gap: 4, paddingBottom: 8 },
  price: { fontWeight: '700' },
  quiet: { color: colorPalette.black[500], textAlign: 'center' },
})
