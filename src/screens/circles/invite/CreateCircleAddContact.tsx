import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useBackInstead } from '@/platform/useBackInstead'
import type { ContactRequest } from '@/services/records/social'
import { Button, HeaderStack } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

import { AddContactForm } from '../contacts/AddContactForm'

/** Saves new contacts and returns them to the contact picker. */
export const CreateCircleAddContact: ScreenOf<{ duringCircleCreation?: boolean } | undefined> = ({ route }) => {
  const duringCircleCreation = route.params?.duringCircleCreation
  const [addedUsers, setAddedUsers] = useState<ContactRequest[]>([])

  // The contact picker requests the contacts on focus, after a save still in flight.
  const leave = () =>
    openScreen('CirclesStack', {
      screen: 'CreateCircleAddFromContactsScreen',
      params: { addedUsers, duringCircleCreation },
    })
  useBackInstead(addedUsers.length > 0, leave)

  return (
    <View style={styles.screen}>
      <HeaderStack headerName="Add Contacts" onLeftIconPress={leave} />
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <AddContactForm
          onContactAdded={() =>
            showToast({ bottomOffset: 110, text1: 'New contact added to Circle invite.', visibilityTime: 3000 })
          }
          onSending={(contact, saving) => {
            setAddedUsers(before => [...before, contact])
            saving.catch(() => setAddedUsers(before => before.filter(added => added !== contact)))
          }}
        />
      </KeyboardScrollView>
      <ScreenFooter>
        <Button fullWidth onPress={leave} text="Done" />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { padding: normalize(16) },
})
