import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

import { KeyboardScrollView } from '@/platform/keyboardScroll'
import { AddContactForm } from '@/screens/circles'
import { normalize } from '@/ui/theme'
import { showDone } from '@/ui/toasts/showDone'
import { TickCircle } from '@/ui/toasts/TickCircle'

export const AddContacts = ({ onSending }: Pick<ComponentProps<typeof AddContactForm>, 'onSending'>) => (
  <KeyboardScrollView contentContainerStyle={styles.form}>
    <AddContactForm
      onContactAdded={() =>
        showDone({
          bottomOffset: 0,
          props: { leftIcon: TickCircle, rightSide: () => null },
          text1: 'New Contact saved to contacts and invite.',
          visibilityTime: 3000,
        })
      }
      onSending={onSending}
    />
  </KeyboardScrollView>
)

const styles = StyleSheet.create({ form: { padding: normalize(16), paddingTop: normalize(24) } })
