import type { UserNotification } from '@/services/records/social'
import { Notification, Text } from '@/ui'
import type { NotificationProps } from '@/ui/notification/Notification'
import type { NotificationPress } from '@/ui/notification/NotificationActions'

export type AlertRowProps = {
  notification: UserNotification
  seen: boolean
  handlePress: (notification: UserNotification, action: NotificationPress) => void
}

/** Plain and bold parts. */
export type Sentence = (string | { bold: string })[]

export const bold = (text: string | undefined) => ({ bold: text ?? '' })

type Props = AlertRowProps & { sentence: Sentence } & Pick<
    NotificationProps,
    'catgory' | 'iconName' | 'isInvite' | 'description'
  >

export const AlertRow = ({ notification, handlePress, sentence, ...kind }: Props) => {
  const { Type, CreatedAt, ImageUrl, ActionType } = notification
  return (
    <Notification
      {...kind}
      acitionType={ActionType}
      border
      createdAt={CreatedAt}
      handlePress={action => handlePress(notification, action)}
      imageUrl={ImageUrl}
      notification={notification}
      text={sentence.map((part, index) =>
        typeof part === 'string' ? (
          part
        ) : (
          <Text body_2 key={index} style={{ fontWeight: '700' }}>
            {part.bold}
          </Text>
        ),
      )}
      type={Type}
    />
  )
}
