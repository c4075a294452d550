import { type Reader, reader, required, text, trimmedText } from './reader'

/** A page of records. */
export interface Page<Record> {
  Records: Record[]
  TotalRecords?: number
}

/** Privacy level: "high" shows only the name, "low" shows everything. */
export type PrivacyLevel = 'high' | 'medium' | 'low'

export interface Address {
  street: string
  street2: string
  city: string
  /** Two letters in the United States and Canada, else "". */
  state: string
  zip: string
  /** Two-letter country code. */
  country: string
}

export interface Profile {
  userId: string
  /** Includes the middle names. */
  firstName: string
  lastName: string
  email: string
  /** With "+" and the calling code. */
  phoneNumber: string
  /** Path in the object store. */
  avatarUrl?: string
  address?: Address
  /** "yyyy-MM-dd" */
  birthdate?: string
  joinedAt: string
  /** On public profiles: the level that this user grants the signed-in one. */
  informationLevel?: PrivacyLevel
}

export type ProfileCreateRequest = Omit<Profile, 'userId' | 'joinedAt' | 'address'>

export type ProfileUpdateRequest = Partial<
  Pick<Profile, 'firstName' | 'lastName' | 'email' | 'phoneNumber' | 'avatarUrl' | 'address' | 'birthdate'>
>

/** Another user's profile, limited by their privacy level. */
export type PublicProfile = Pick<Profile, 'firstName' | 'lastName'> &
  Partial<Omit<Profile, 'address'>> & { address?: Partial<Address> }

/** The privacy level that the signed-in user grants another one. */
export interface ProfileRelationship {
  /** Id of the other user. */
  ProfileId: string
  RelationshipType: PrivacyLevel
}

export interface DeviceRegistration {
  userId: string
  deviceToken: string
  /** Value of `Platform.OS`. */
  deviceType: 'android' | 'ios' | 'web' | 'macos' | 'windows'
  deviceId: string
}

export interface AppUpdate {
  appUpdateFlag: 'none' | 'notify' | 'force'
  /** In the form "1.0.11 (22)". */
  latestAppVersion: string
}

/** An absent switch counts as on. */
export interface UserSettings {
  AlertsSeenAt?: string
  IsAllEmailEnabled?: boolean
  IsAllPushEnabled?: boolean
  IsDealsAndPromotionsEnabled?: boolean
  IsAnnouncementsAndUpdatesEnabled?: boolean
  IsBookingConfirmationEmailsEnabled?: boolean
}

export type CircleRole = 'OWNER' | 'MEMBER'

export interface CircleMember {
  /** Id of the membership, not of the user. */
  Id: string
  UserId: string
  Name: string
  Role: CircleRole
  /** Path in the object store, or "". */
  ImageUrl: string
}

/** A pending invitation. */
export interface CircleInvitation {
  Id: string
  Name: string
  Email: string
  ImageUrl: string
  /** Present when the invited person has an account. */
  InvitedUserId?: string
  Status: 'PENDING'
}

export interface CircleTrip {
  name: string
  tripImage: string
  unseen: boolean
}

export interface Circle {
  Id: string
  Name: string
  /** Path in the object store, or "". */
  ImageUrl: string
  /** User id of the owner. */
  CreatedBy: string
  /** Code that members can copy and share. */
  Code: string
  Members?: CircleMember[]
  Invitations?: CircleInvitation[]
  ActiveTrips?: CircleTrip[]
  /** The circle's card shows deals instead of trips. */
  Deal?: boolean
}

/** A local file to upload. */
interface PhotoFile {
  FilePath?: string
  /** Without the dot. */
  FileExtension?: string
}

export type CircleCreateRequest = Pick<Circle, 'Name'> & PhotoFile

export type CircleUpdateRequest = Partial<Pick<Circle, 'Name'>> & PhotoFile

/** A received invitation. */
export interface CircleInvite {
  InvitationCode: string
  CircleId: string
  CircleName: string
  InvitedByUserId: string
  InvitedByName: string
  InvitedByImageUrl: string
  Members: Pick<CircleMember, 'UserId' | 'Name' | 'ImageUrl'>[]
}

export interface Contact {
  Id: string
  Name: string
  Email: string
  Phone: string
  /** Present when the person has an account. */
  UserId?: string
  Avatar?: string
}

/** A contact of the phone's address book; never stored. */
export interface PhoneContact {
  Id: string
  Name: string
  Email: string
  Phone: string
  Avatar?: string
  IsPhoneContact: true
}

export type ContactRequest = Pick<Contact, 'Name' | 'Email' | 'Phone'>

export interface CircleInvitee {
  /** Present for saved contacts. */
  ContactId?: string
  Name: string
  Email?: string
  Phone: string
  InvitedUserId?: string
  /** Picture of a phone contact. */
  ImageUrl?: string
}

export interface CircleInvitationRequest {
  CircleId: string
  Message: string
  Invitations: CircleInvitee[]
}

export const UserNotificationType = {
  OTHERS: 0,
  CIRCLE_INVITATION_SENT: 1,
  CIRCLE_INVITATION_REPLY: 2,
  CIRCLE_MEMBER_REMOVED: 3,
  TRIP_INVITATION_SENT: 4,
  TRIP_INVITATION_REPLY: 5,
  CIRCLE_DELETED: 6,
  TRIP_LIST_NEW_ITEM: 7,
  TRIP_ITINERARY_SAVED: 8,
  TRIP_LIST_VOTE: 9,
  TRIP_NUDGE: 10,
  TRIP_GROUP_PLAN_READY: 11,
} as const

export const NotificationActionType = { CIRCLE_INVITATION_ACCEPTED: 1, CIRCLE_INVITATION_DECLINED: 2 } as const

type ValueOf<Names> = Names[keyof Names]

export type NudgeType = 'wish' | 'plan' | 'confirm' | 'vote' | 'book'

export interface UserNotificationData {
  CircleId?: string
  TripId?: string
  NudgeType?: NudgeType
  /** The nudge comes from the trip's planner. */
  IsPlanner?: boolean
  SenderName?: string
  TripName?: string
}

export interface UserNotification {
  Id: string
  Type: ValueOf<typeof UserNotificationType>
  /** Id of the subject; for a circle invitation its code. */
  EntityId: string
  Data: UserNotificationData
  /** The circle's or the trip's name. */
  Title: string
  Body: string
  /** Name of the sender. */
  CreatedByName: string
  ImageUrl: string
  CreatedAt: string
  /** The user's answer to a circle invitation. */
  ActionType: ValueOf<typeof NotificationActionType> | null
}

export interface NotificationAction {
  /** The invitation's code. */
  Code: string
  Action: ValueOf<typeof NotificationActionType>
}

/** Empty lists may be absent. */
export const pageOf = <Entry>(read: Reader<Entry>) => reader<Page<Entry>>({ Records: [read] } as never)

export const readInvitation = reader<CircleInvitation>({ Id: required, Name: text, Email: text })

export const readCircle = reader<Circle>({
  Id: required,
  Name: text,
  'Members?': [{ Id: required, Name: text }],
  'Invitations?': [readInvitation],
  'ActiveTrips?': [{}],
})

/** The response to a change may be partial. */
export const readChangedCircle = reader<Partial<Circle>>({ 'Name?': text, 'ImageUrl?': text })

export const readContact = reader<Contact>({ Id: required, Name: text, Email: text, Phone: text })

export const readCircleInvite = reader<CircleInvite>({ InvitationCode: required, Members: [{ Name: text }] })

const profileParts = { firstName: trimmedText, lastName: text, 'birthdate?': required, 'address?': {} }

export const readProfile = reader<Profile>({ ...profileParts, userId: required })

/** Defaults to an empty profile. */
export const readMyProfile = reader<Profile>(profileParts)

export const readPublicProfile = reader<PublicProfile>(profileParts)

/** Without a record, and for unknown levels, the most private level applies. */
export const readRelationship: Reader<Pick<ProfileRelationship, 'RelationshipType'>> = received => {
  const { RelationshipType } = (received ?? {}) as Partial<ProfileRelationship>
  const isKnown = RelationshipType === 'low' || RelationshipType === 'medium'
  return { RelationshipType: isKnown ? RelationshipType : 'high' }
}

export const readUserSettings = reader<UserSettings>({})

export const readAlert = reader<UserNotification>({
  Id: required,
  Title: text,
  Body: text,
  CreatedByName: text,
  Data: {},
})
