import { UserNotificationType as Type, type UserNotification } from '@/services/records/social'

import { AlertRow, type AlertRowProps, bold, type Sentence } from './AlertRow'

/** Sentence: sender, `did`, trip name, `then`. */
const tripSentence =
  (did: string, then: string) =>
  ({ CreatedByName, Title }: UserNotification): Sentence => [bold(`${CreatedByName} `), did, bold(` ${Title} `), then]

const sentences: Partial<Record<number, (alert: UserNotification) => Sentence>> = {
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
}

export const TripNotification = (row: AlertRowProps) => {
  const type = row.notification.Type
  const isInvite = type === Type.TRIP_INVITATION_SENT
  return (
    <AlertRow
      {...row}
      catgory="TRIP"
      iconName={isInvite || type === Type.TRIP_INVITATION_REPLY ? 'TRIP' : 'WISHLIST'}
      isInvite={isInvite}
      sentence={sentences[type]?.(row.notification) ?? []}
    />
  )
}
