import type { CircleInvitee, Contact, PhoneContact } from '@/services/records/social'
import { removePhoneFormatingAndAddCountryCode } from '@/services/utils/phones'

export const inviteMessage = (circleName = '') =>
  `I’m inviting you to join my Wenlow Circle, “${circleName}” to help plan exciting and upcoming trips as a group! \n \nPlease join so we can create great experiences together!`

/** Phone contacts are sent with their picture, saved ones with their id. */
export const inviteeOf = (person: Contact | PhoneContact): CircleInvitee => {
  const common = {
    Name: person.Name,
    Email: person.Email || undefined,
    Phone: removePhoneFormatingAndAddCountryCode(person.Phone).replace(/[\s()-]/g, ''),
  }
  return 'IsPhoneContact' in person
    ? { ...common, ImageUrl: person.Avatar ?? '' }
    : { ...common, ContactId: person.Id, Email: person.Email, InvitedUserId: person.UserId }
}
