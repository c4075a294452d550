import { useIsFocused } from '@react-navigation/native'
import type { CountryCode } from 'libphonenumber-js/min'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { showAlert } from '@/platform/alert'
import { contactsPermission, type DeviceContact, loadContacts } from '@/platform/contacts'
import { openAppSettings } from '@/platform/openAppSettings'
import { isUsable, type PermissionState } from '@/platform/permissionTypes'
import { useLatest } from '@/platform/useLatest'
import { useReturnToApp } from '@/platform/useReturnToApp'
import { wait } from '@/platform/wait'
import type { PhoneContact } from '@/services/records/social'
import { failureText } from '@/services/utils/failure'
import { Button, LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { type ContactListProps, ContactSectionList } from './ContactSectionList'
import { phoneContacts } from './contactSections'
import { NoContactsFound } from './NoContactsFound'
import { useOwnCountry } from './useOwnCountry'

const DENIED = 'You denied access to your phone contacts earlier. Please enable from settings to move forward.'
const LIMITED = 'Limited access to contacts. Some contacts may not be visible.'

const LONGEST_BLOCK_MS = 16

/** Parsing thousands of phone numbers takes seconds, so it pauses for presses and re-renders. */
const readContacts = async (found: DeviceContact[], ownCountry: CountryCode) => {
  const contacts: PhoneContact[] = []
  let resumedAt = performance.now()
  for (const contact of found) {
    contacts.push(...phoneContacts([contact], ownCountry))
    if (performance.now() - resumedAt < LONGEST_BLOCK_MS) continue
    await wait(0)
    resumedAt = performance.now()
  }
  return contacts
}

const lookUp = async (mayAsk: boolean, ownCountry: CountryCode) => {
  const known = await contactsPermission.check()
  const access = mayAsk && !isUsable(known) ? await contactsPermission.request() : known
  return { access, found: isUsable(access) ? await readContacts(await loadContacts(), ownCountry) : [] }
}

export const PhoneContactsList = (props: ContactListProps) => {
  const [contacts, setContacts] = useState<PhoneContact[]>()
  const [access, setAccess] = useState<PermissionState>('granted')
  const hasAsked = useRef(false)
  const startRequest = useLatest()
  const ownCountry = useOwnCountry()

  const load = async () => {
    const isLatest = startRequest()
    // Request the permission once: closing the system dialog counts as a return to the app and loads again.
    const mayAsk = !hasAsked.current
    hasAsked.current = true
    await lookUp(mayAsk, ownCountry).then(
      result => {
        if (!isLatest()) return
        setAccess(result.access)
        setContacts(result.found)
      },
      error => {
        if (!isLatest()) return
        setContacts((before = []) => before)
        const isDenied = (error as Error | undefined)?.message === 'denied'
        showAlert('Error', isDenied ? DENIED : failureText(error), [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Open Settings', onPress: () => void openAppSettings() },
        ])
      },
    )
  }
  const isFocused = useIsFocused()
  const loadInView = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) void loadInView()
  }, [isFocused])
  useReturnToApp(() => void load())

  // Browsers have neither an address book nor a settings page for it.
  if (access === 'unavailable') return <NoContactsFound text="Your phone's contacts show here in the app." />

  return (
    <View style={styles.screen}>
      {access === 'granted' ? null : (
        <View style={styles.banner}>
          <Text body_2 style={styles.reason}>
            {access === 'limited' ? LIMITED : DENIED}
          </Text>
          <Button onPress={() => void openAppSettings()} small text="Open Settings" type="secondary" />
        </View>
      )}
      {contacts ? (
        <ContactSectionList contacts={contacts} {...props} />
      ) : (
        <View style={styles.waiting}>
          <LoadingSpinner color={colorPalette.cyan[900]} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: {
    backgroundColor: colorPalette.yellow[200],
    borderRadius: 15,
    gap: normalize(6),
    marginHorizontal: normalize(16),
    marginTop: normalize(12),
    padding: normalize(14),
  },
  reason: { color: colorPalette.black[900] },
  waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
