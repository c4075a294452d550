import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { KeyboardFooter } from '@/platform/keyboardScroll'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { SelectedContactsParams } from '@/services/records/routes'
import { showFailure } from '@/services/utils/failure'
import { Button } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useSave } from '@/ui/forms/useAction'
import { colorPalette, normalize } from '@/ui/theme'

import { InviteMessageFields } from '../contacts/InviteMessageFields'
import { useSelectedContacts } from '../contacts/useContactChoice'
import { useOwnCountry } from '../contacts/useOwnCountry'
import { showInvited } from '../details/useCircleChanges'
import { inviteeOf, inviteMessage } from './circleInvitation'
import { InviteHeader } from './InviteHeader'
import { useInvitedCircle } from './useInvitedCircle'

export const InviteToCircleScreen: ScreenOf<SelectedContactsParams> = ({ route: { params } }) => {
  const { duringCircleCreation } = params
  const contacts = useSelectedContacts(params.selectedContacts)
  const { createCircleInvitation } = useCircleContext()
  const ownCountry = useOwnCountry()
  const circle = useInvitedCircle(duringCircleCreation)
  const [message, setMessage] = useState(() => inviteMessage(circle?.Name))
  const { save, isSaving } = useSave()

  const send = () => {
    if (!circle) return
    const { Id } = circle
    const Invitations = contacts.map(contact => inviteeOf(contact, ownCountry))
    const unreachable = Invitations.find(({ Email, Phone, InvitedUserId }) => !Email && !Phone && !InvitedUserId)
    if (unreachable) {
      return showAlert('Error', `${unreachable.Name} needs an email address or a phone number to get an invite.`)
    }
    void save(() => createCircleInvitation({ CircleId: Id, Message: message, Invitations }), {
      onDone: () => {
        if (duringCircleCreation) {
          openScreen('TabNavigator', { screen: 'Circles', params: { invitesSent: Id, allDetails: circle } })
        } else openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: Id, invitesSent: Id } })
      },
      onDoneElsewhere: () => showInvited(normalize(50)),
      onFailure: error => showFailure(error, 'Error!'),
    })
  }

  return (
    <View style={styles.screen}>
      <InviteHeader duringCircleCreation={duringCircleCreation} isSending={isSaving} />
      <InviteMessageFields
        description="Invite people to your circle. Comment, vote and build your trip together."
        editable={!isSaving}
        message={message}
        minHeight={292}
        setMessage={setMessage}
        title={`Invite to “${circle?.Name ?? ''}“ Circle`}
      />
      <KeyboardFooter>
        <ScreenFooter>
          <Button
            disabled={isSaving || !circle}
            fullWidth
            loader={isSaving}
            onPress={send}
            text={`Send invite${contacts.length > 1 ? 's' : ''} (${contacts.length})`}
          />
        </ScreenFooter>
      </KeyboardFooter>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: colorPalette.white, flex: 1 } })
