import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardFoot } from '@/platform/keyboardScroll'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { ChosenPeopleParams } from '@/services/records/routes'
import { showFailure } from '@/services/utils/failure'
import { Button } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useAction } from '@/ui/forms/useAction'
import { colorPalette } from '@/ui/theme'

import { InviteMessageFields } from '../contacts/InviteMessageFields'
import { inviteeOf, inviteMessage } from './circleInvitation'
import { InviteHeader } from './InviteHeader'
import { useInvitedCircle } from './useInvitedCircle'

/** The words that go with the invitations, and the button that sends them. */
export const InviteToCircleScreen: ScreenOf<ChosenPeopleParams> = ({ route: { params } }) => {
  const { selectedContacts: people = [], duringCircleCreation } = params
  const { isLoading = false, createCircleInvitation } = useCircleContext()
  const circle = useInvitedCircle(duringCircleCreation)
  const [message, setMessage] = useState(() => inviteMessage(circle?.Name))
  const { run, isRunning } = useAction()
  const isBusy = isLoading || isRunning

  const send = () => {
    if (!circle) return
    const { Id } = circle
    void run(() => createCircleInvitation({ CircleId: Id, Message: message, Invitations: people.map(inviteeOf) }), {
      onDone: () => {
        if (duringCircleCreation) {
          openScreen('TabNavigator', { screen: 'Circles', params: { invitesSent: Id, allDetails: circle } })
        } else openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: Id, invitesSent: Id } })
      },
      onFailure: error => showFailure(error, 'Error!'),
    })
  }

  return (
    <View style={styles.screen}>
      <InviteHeader duringCircleCreation={duringCircleCreation} />
      <InviteMessageFields
        description="Invite people to your circle. Comment, vote and build your trip together."
        editable={!isRunning}
        message={message}
        setMessage={setMessage}
        title={`Invite to “${circle?.Name ?? ''}“ Circle`}
      />
      <KeyboardFoot>
        <ScreenFooter>
          <Button
            disabled={isBusy || !circle}
            fullWidth
            loader={isBusy}
            onPress={send}
            text={`Send invite${people.length > 1 ? 's' : ''} (${people.length})`}
          />
        </ScreenFooter>
      </KeyboardFoot>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: colorPalette.white, flex: 1 } })
