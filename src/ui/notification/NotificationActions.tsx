import { StyleSheet, View } from 'react-native'

import {
  NotificationActionType,
  type NudgeType,
  type UserNotification,
  UserNotificationType,
} from '@/services/records/social'
import { NudgeTypes } from '@/services/utils/constants'
import { Button } from '@/ui/button/Button'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

export type NotificationPress = 'ACCEPT' | 'DECLINE' | 'SELECT'

export type NotificationActionsProps = {
  seen: boolean
  catgory?: string
  isInvite?: boolean
  acitionType?: UserNotification['ActionType'] | 0
  type?: UserNotification['Type']
  nudgeType?: NudgeType
  handlePress?: (action: NotificationPress) => void
}

const answers: Record<number, string | undefined> = {
  [NotificationActionType.CIRCLE_INVITATION_ACCEPTED]: 'Accepted Invite',
  [NotificationActionType.CIRCLE_INVITATION_DECLINED]: 'Declined Invite',
}

export const NotificationActions = (props: NotificationActionsProps) => {
  const { catgory, acitionType, isInvite, seen, handlePress } = props
  const select = () => handlePress?.('SELECT')

  if (!isInvite || !catgory) {
    const single = singleButton(props)
    return single ? (
      <Button
        onPress={select}
        small
        style={[styles.button, styles.single, { width: normalize(single.width) }, single.isApart && styles.apart]}
        text={single.text}
        type="primary"
      />
    ) : null
  }
  if (catgory === 'TRIP') {
    return (
      <View style={styles.row}>
        <Button onPress={select} small style={styles.button} text="Go To Trip" type="primary" />
      </View>
    )
  }
  if (catgory !== 'CIRCLE') return null
  return (
    <View style={styles.row}>
      {acitionType ? (
        <Text body_3 style={styles.answer}>
          {answers[acitionType]}
        </Text>
      ) : (
        <>
          <Button
            onPress={() => handlePress?.('DECLINE')}
            small
            style={[styles.button, seen ? styles.declineSeen : styles.decline]}
            text="Decline"
            textStyle={styles.declineText}
            type="secondary"
          />
          <Button onPress={() => handlePress?.('ACCEPT')} small style={styles.button} text="Accept" type="primary" />
        </>
      )}
    </View>
  )
}

type SingleButton = { text: string; width: number; isApart?: boolean }

const singleButton = ({ catgory, type, nudgeType }: NotificationActionsProps): SingleButton | undefined => {
  if (catgory === 'NUDGE' && type === UserNotificationType.TRIP_NUDGE) {
    if (nudgeType === NudgeTypes.VOTE) return { text: 'Go Vote!', width: 135 }
    return { text: nudgeType === NudgeTypes.PLAN ? 'Go to Group Plan' : 'Go To Group Plan', width: 135 }
  }
  if (catgory !== 'TRIP') return undefined
  if (type === UserNotificationType.TRIP_LIST_NEW_ITEM) return { text: 'Go Vote', width: 125 }
  if (type === UserNotificationType.TRIP_ITINERARY_SAVED) return { text: 'Go To Group Plan', width: 152 }
  if (type === UserNotificationType.TRIP_GROUP_PLAN_READY) {
    return { text: 'Go To Group Plan', width: 140, isApart: true }
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: normalize(10), marginTop: normalize(10) },
  button: { borderRadius: 100 },
  // The labels need the whole fixed width.
  single: { paddingHorizontal: normalize(8) },
  apart: { marginTop: normalize(20) },
  decline: { backgroundColor: '#eaf2fd', borderColor: colorPalette.black[400], borderWidth: 1 },
  declineSeen: { backgroundColor: colorPalette.black[200], borderColor: 'transparent' },
  declineText: { color: colorPalette.black[500] },
  answer: { color: colorPalette.black[400] },
})
