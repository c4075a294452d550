import type { UserAttributes } from '@/services/records/auth'
import type { ProfileCreateRequest } from '@/services/records/social'

/** Initial profile from the attributes of the account. */
export const profileOf = (attributes: UserAttributes): ProfileCreateRequest => ({
  email: attributes.email ?? '',
  phoneNumber: attributes.phone_number ?? '',
  firstName: attributes.given_name ?? '',
  lastName: attributes.family_name ?? '',
  birthdate: attributes.birthdate,
  informationLevel: 'high',
  avatarUrl: attributes.picture ?? '',
})
