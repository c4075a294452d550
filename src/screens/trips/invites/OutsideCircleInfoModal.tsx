import lamp from '@assets/marks/bulpYellow.png'
import { Image } from 'react-native'

import { goBack, openScreen } from '@/platform/navigation'
import { CircleService } from '@/services/api/CircleService'
import type { Circle } from '@/services/records/social'
import { Button, Text } from '@/ui'
import { useLatestRequest } from '@/ui/forms/useAction'
import { CardModal } from '@/ui/popups/CardModal'

import { infoStyles } from './infoStyles'

type Props = { visible: boolean; onClose: () => void; circleId?: string | null }

/** Explains that contacts invited now join only the trip, not its circle. */
export const OutsideCircleInfoModal = ({ visible, onClose, circleId }: Props) => {
  const { run, isRunning, cancel } = useLatestRequest()

  const openCircle = () => {
    if (!circleId) return goBack()
    const open = (circleDetails?: Circle) => {
      openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId, circleDetails } })
      onClose()
    }
    void run(() => CircleService.getCircleDetails(circleId), {
      log: 'Error fetching circle details:',
      onDone: open,
      onFailure: () => open(),
    })
  }
  const close = () => {
    cancel()
    onClose()
  }

  return (
    <CardModal label="Invite travelers outside your Circle" onClose={close} visible={visible}>
      <Image accessible={false} source={lamp} style={infoStyles.lamp} />
      <Text h4 role="heading" style={infoStyles.title}>
        Invite travelers outside your Circle
      </Text>
      <Text body_1 style={infoStyles.text}>
        Now that your Trip is linked to a Circle, any travelers you invite here will only join this specific trip —
        perfect for one-time guests or tagalongs.
      </Text>
      <Text body_1 style={infoStyles.text}>
        If you want someone to be part of your Circle for future trips, invite them directly to your Circle instead.
        They'll get access to this trip and all future ones.
      </Text>
      <Button fullWidth onPress={close} text="Continue" />
      <Button disabled={isRunning} fullWidth onPress={openCircle} text="Go To Linked Circle" type="secondary" />
    </CardModal>
  )
}
