import type { CountryCode } from 'libphonenumber-js/min'

import type { CircleInvitee, Contact, PhoneContact } from '@/services/records/social'

import { invitedNumber } from '../contacts/invitedNumber'

export const inviteMessage = (circleName = '') =>
  `I’m inviting you to join my Wenlow Circle, “${circleName}” to help plan exciting and upcoming trips as a group! \n \nPlease join so we can create great experiences together!`

/** Phone contacts are sent with their picture, saved ones with their id. */
export const inviteeOf = (contact: Contact | PhoneContact, ownCountry: CountryCode): CircleInvitee => {
  const common = {
    Name: contact.Name,
    Email: contact.Email || undefined,
    Phone: invitedNumber(contact.Phone, ownCountry),
  }
  return 'IsPhoneContact' in contact
    ? { ...common, ImageUrl: contact.Avatar ?? '' }
    : { ...common, ContactId: contact.Id, Email: contact.Email, InvitedUserId: contact.UserId }
}
