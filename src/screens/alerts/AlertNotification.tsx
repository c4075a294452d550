import { differenceInHours } from 'date-fns'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useClockValue } from '@/platform/useClockValue'
import { UserNotificationType as Type } from '@/services/records/social'

import { AlertRow, type AlertRowProps } from './AlertRow'
import { CircleNotification } from './CircleNotification'
import { NudgeNotification } from './NudgeNotification'
import { TripNotification } from './TripNotification'

type Props = Omit<AlertRowProps, 'seen'> & {
  isBusy?: boolean
}

const plainKinds: Partial<Record<number, string>> = { [Type.OTHERS]: 'OTHERS', [Type.CIRCLE_DELETED]: 'CIRCLE' }

const PlainNotification = (row: AlertRowProps) => {
  const kind = plainKinds[row.notification.Type]
  return <AlertRow {...row} catgory={kind} iconName={kind} sentence={[row.notification.Body]} />
}

const rows: Partial<Record<number, (row: AlertRowProps) => ReactNode>> = {
  [Type.CIRCLE_INVITATION_SENT]: CircleNotification,
  [Type.CIRCLE_INVITATION_REPLY]: CircleNotification,
  [Type.CIRCLE_MEMBER_REMOVED]: CircleNotification,
  [Type.TRIP_INVITATION_SENT]: TripNotification,
  [Type.TRIP_INVITATION_REPLY]: TripNotification,
  [Type.TRIP_LIST_NEW_ITEM]: TripNotification,
  [Type.TRIP_ITINERARY_SAVED]: TripNotification,
  [Type.TRIP_LIST_VOTE]: TripNotification,
  [Type.TRIP_NUDGE]: NudgeNotification,
  [Type.TRIP_GROUP_PLAN_READY]: TripNotification,
}

/** Alerts keep their unread dot for this time, whether seen or not. */
const FRESH_HOURS = 12

export const AlertNotification = ({ notification, handlePress, isBusy = false }: Props) => {
  const isOld = useClockValue(() => differenceInHours(new Date(), new Date(notification.CreatedAt)) > FRESH_HOURS)
  const Row = rows[notification.Type] ?? PlainNotification
  return (
    <View aria-busy={isBusy} style={isBusy && styles.busy}>
      <Row handlePress={handlePress} notification={notification} seen={isOld} />
    </View>
  )
}

const styles = StyleSheet.create({ busy: { opacity: 0.5 } })
