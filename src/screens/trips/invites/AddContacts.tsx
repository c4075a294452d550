import { StyleSheet } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { AddContactForm } from '@/screens/circles'
import { normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

/** Saves people who are in no list yet. */
export const AddContacts = ({ onContactAdded }: { onContactAdded: () => void }) => (
  <KeyboardScrollView contentContainerStyle={styles.form}>
    <AddContactForm
      onContactAdded={() => {
        showDone({ text1: 'New Contact saved to contacts and invite.', bottomOffset: normalize(130), visibilityTime: 3000 })
        onContactAdded()
      }}
    />
  </KeyboardScrollView>
)

const styles = StyleSheet.create({ form: { padding: normalize(18), paddingTop: normalize(24) } })
