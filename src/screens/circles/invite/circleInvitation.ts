import type { CircleInvitee, Contact, PhoneContact } from '@/services/records/social'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

export const inviteMessage = (circleName = '') =>
  `I’m inviting you to join my Wenlow Circle, “${circleName}” to help plan exciting and upcoming trips as a group! \n \nPlease join so we can create great experiences together!`

/** Somebody chosen as the service wants to know them. People of the phone bring their picture, saved ones their id. */
export const inviteeOf = (person: Contact | PhoneContact): CircleInvitee => {
  const told = {
    Name: person.Name,
    Email: person.Email || undefined,
    Phone: removePhoneFormatingAndAddCountryCode(person.Phone).replace(/[\s()-]/g, ''),
  }
  return 'IsPhoneContact' in person
    ? { ...told, ImageUrl: person.Avatar ?? '' }
    : { ...told, ContactId: person.Id, Email: person.Email, InvitedUserId: person.UserId }
}
