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

/** Saves people who are in no list yet, and hands them to the list of people to invite. */
export const CreateCircleAddContact: ScreenOf<{ duringCircleCreation?: boolean } | undefined> = ({ route }) => {
  const duringCircleCreation = route.params?.duringCircleCreation
  const [addedUsers, setAddedUsers] = useState<ContactRequest[]>([])

  // The list behind this screen loads the contacts as soon as it comes into view, also the one that is being saved.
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
          onSending={contact => setAddedUsers(before => [...before, contact])}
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
