import { UserNotificationType as Type } from '@/services/records/social'

import { AlertRow, type AlertRowProps, bold } from './AlertRow'

export const CircleNotification = (row: AlertRowProps) => {
  const { Type: type, CreatedByName, Body, Title } = row.notification
  const wasRemoved = type === Type.CIRCLE_MEMBER_REMOVED
  return (
    <AlertRow
      {...row}
      catgory="CIRCLE"
      description={wasRemoved ? 'If this was an error please reach out to the Circle owner.' : undefined}
      iconName="CIRCLE"
      isInvite={type === Type.CIRCLE_INVITATION_SENT}
      sentence={[...(CreatedByName ? [bold(`${CreatedByName} `)] : []), `${Body} `, bold(Title), '.']}
    />
  )
}
