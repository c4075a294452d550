import { StyleSheet } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { AddContactForm } from '@/screens/circles'
import type { ContactRequest } from '@/services/records/social'
import { normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'

/** Saves people who are in no list yet. */
export const AddContacts = ({ onContactAdded }: { onContactAdded: (contact: ContactRequest) => void }) => (
  <KeyboardScrollView contentContainerStyle={styles.form}>
    <AddContactForm
      onContactAdded={contact => {
        showDone({
          text1: 'New Contact saved to contacts and invite.',
          visibilityTime: 3000,
        })
        onContactAdded(contact)
      }}
    />
  </KeyboardScrollView>
)

const styles = StyleSheet.create({ form: { padding: normalize(16), paddingTop: normalize(24) } })
