import type { Profile } from '@/services/records/social'
import { getOnlyFirstName } from '@/services/utils/texts'

export const contactOf = ({ firstName, lastName, email, phoneNumber }: Partial<Profile>) => ({
  GivenName: getOnlyFirstName(firstName),
  Surname: lastName ?? '',
  Email: email ?? '',
  Phone: phoneNumber ?? '',
})
