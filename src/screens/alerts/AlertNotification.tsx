import { differenceInHours } from 'date-fns'
import { StyleSheet, View } from 'react-native'

import { UserNotificationType as Type } from '@/services/api/soicalApi'
import type { UserNotification } from '@/services/records/social'
import { Notification, Text } from '@/ui'
import type { NotificationPress, NotificationProps } from '@/ui/notification/Notification'
import { useAsTimePasses } from '@/ui/notification/useAsTimePasses'

import { alertSentence } from './alertSentences'

type Props = {
  notification: UserNotification
  handlePress: (notification: UserNotification, action: NotificationPress) => void
  /** An answer is on its way. */
  isBusy?: boolean
}

type Kind = Pick<NotificationProps, 'catgory' | 'iconName' | 'isInvite' | 'description'>

const circle: Kind = { catgory: 'CIRCLE', iconName: 'CIRCLE' }
const trip: Kind = { catgory: 'TRIP', iconName: 'TRIP' }
const wishlist: Kind = { catgory: 'TRIP', iconName: 'WISHLIST' }

const kinds: Partial<Record<number, Kind>> = {
  [Type.OTHERS]: { catgory: 'OTHERS' },
  [Type.CIRCLE_INVITATION_SENT]: { ...circle, isInvite: true },
  [Type.CIRCLE_INVITATION_REPLY]: circle,
  [Type.CIRCLE_MEMBER_REMOVED]: {
    ...circle,
    description: 'If this was an error please reach out to the Circle owner.',
  },
  [Type.TRIP_INVITATION_SENT]: { ...trip, isInvite: true },
  [Type.TRIP_INVITATION_REPLY]: trip,
  [Type.CIRCLE_DELETED]: circle,
  [Type.TRIP_LIST_NEW_ITEM]: wishlist,
  [Type.TRIP_ITINERARY_SAVED]: wishlist,
  [Type.TRIP_LIST_VOTE]: wishlist,
  [Type.TRIP_NUDGE]: { catgory: 'NUDGE', iconName: 'WISHLIST' },
  [Type.TRIP_GROUP_PLAN_READY]: wishlist,
}

/** An alert keeps its dot for half a day, whoever has looked at it. */
const FRESH_HOURS = 12

/** One alert, told as its kind is. */
export const AlertNotification = ({ notification, handlePress, isBusy = false }: Props) => {
  const { Type: type, CreatedAt, ImageUrl, ActionType } = notification
  const isOld = useAsTimePasses(() => differenceInHours(new Date(), new Date(CreatedAt)) > FRESH_HOURS)
  return (
    <View aria-busy={isBusy} style={isBusy && styles.busy}>
      <Notification
        {...kinds[type]}
        acitionType={ActionType}
        border
        createdAt={CreatedAt}
        handlePress={action => handlePress(notification, action)}
        imageUrl={ImageUrl}
        notification={notification}
        seen={isOld}
        text={alertSentence(notification).map((part, index) =>
          typeof part === 'string' ? (
            part
          ) : (
            <Text body_2 key={index} style={styles.bold}>
              {part.bold}
            </Text>
          ),
        )}
        type={type}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  busy: { opacity: 0.5 },
  bold: { fontWeight: '700' },
})
