import { parsePhoneNumberFromString } from 'libphonenumber-js/min'

import { useAuthContext } from '@/services/contexts/AuthContext'

/** Country of the user's own phone number. */
export const useOwnCountry = () => {
  const { userAttributes } = useAuthContext().auth
  return parsePhoneNumberFromString(userAttributes?.phone_number ?? '')?.country ?? 'US'
}
