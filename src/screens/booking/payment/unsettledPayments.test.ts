import AsyncStorage from '@react-native-async-storage/async-storage'

import { addPayment, type UnsettledPayment, unsettledPayments } from './unsettledPayments'

test.each([{}, 'text', [null], [{ bookingId: '7', screen: 'CheckoutStack' }]])('replaces a stored %j', async stored => {
  await AsyncStorage.setItem('PAYMENT_BOOK_Ana', JSON.stringify(stored))
  expect(await unsettledPayments('Ana')).toEqual([])
  const payment = { bookingId: '8', status: 'sent' } as UnsettledPayment
  await addPayment('Ana', payment)
  expect(await unsettledPayments('Ana')).toEqual([payment])
})
