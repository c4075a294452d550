import { UserNotificationType as Type } from '@/services/api/soicalApi'
import type { UserNotification, UserNotificationData } from '@/services/records/social'

/** Plain words, and names that stand out. */
type Sentence = (string | { bold: string })[]

const bold = (text: string | undefined) => ({ bold: text ?? '' })

const circleSentence = ({ CreatedByName, Body, Title }: UserNotification): Sentence => [
  ...(CreatedByName ? [bold(`${CreatedByName} `)] : []),
  `${Body} `,
  bold(Title),
  '.',
]

/** About a trip: who, did what, to which trip, and what follows. */
const tripSentence =
  (did: string, then: string) =>
  ({ CreatedByName, Title }: UserNotification): Sentence =>
    [bold(`${CreatedByName} `), did, bold(` ${Title} `), then]

const tell: Partial<Record<number, (alert: UserNotification) => Sentence>> = {
  [Type.CIRCLE_INVITATION_SENT]: circleSentence,
  [Type.CIRCLE_INVITATION_REPLY]: circleSentence,
  [Type.CIRCLE_MEMBER_REMOVED]: circleSentence,
  [Type.TRIP_INVITATION_SENT]: tripSentence('invited you to go on the trip', "- let's gooooo!"),
  [Type.TRIP_INVITATION_REPLY]: ({ CreatedByName, Title }) => [
    'Hooray!',
    bold(` ${CreatedByName} `),
    'is going on your',
    bold(` ${Title} `),
    'trip!',
  ],
  [Type.TRIP_LIST_NEW_ITEM]: tripSentence('added an item to your', 'Wishlist, go vote!'),
  [Type.TRIP_ITINERARY_SAVED]: tripSentence('saved a winning stay to', 'trip itinerary - time to book it!'),
  [Type.TRIP_LIST_VOTE]: ({ Title }) => [
    'Your Circle is voting on your',
    bold(` ${Title} Wishlist! `),
    'Review their reactions, and when ready save the best choice to your',
    bold(' Group Plan!'),
  ],
  [Type.TRIP_GROUP_PLAN_READY]: tripSentence('completed your Group Plan for', '- time to book it!'),
  [Type.TRIP_NUDGE]: ({ Data, Body }) => nudgeSentence(Data) ?? [Body],
}

type Words = [before: string, between: string, after?: string]

const byPlanner: Partial<Record<string, Words>> = {
  book: ['You gotta nudge. Your Planner', 'sent you a reminder to book your Group Plan for the trip'],
  confirm: ['Your Planner', "sent you a reminder to confirm if you're going on the trip"],
  vote: ['Your Planner', "sent you a reminder it's time to vote on the trip", 'Wishlist!'],
}

const byTraveller: Partial<Record<string, Words>> = {
  plan: ['You gotta nudge.', 'from the trip', 'are ready to book, go save items to the Group Plan!'],
  wish: ['You gotta nudge.', 'from the Trip', 'is ready to vote on the Wishlist, go save items to the Wishlist!'],
}

/** Nothing where the service's own words have to do. */
const nudgeSentence = ({ NudgeType, IsPlanner, SenderName, TripName }: UserNotificationData) => {
  const words = (IsPlanner ? byPlanner : byTraveller)[NudgeType ?? '']
  if (!words || !SenderName || !TripName) return
  const [before, between, after] = words
  return [before, bold(` ${SenderName} `), between, bold(after ? ` ${TripName} ` : ` ${TripName}! `), after ?? '']
}

/** What an alert says. */
export const alertSentence = (alert: UserNotification): Sentence => tell[alert.Type]?.(alert) ?? [alert.Body]
