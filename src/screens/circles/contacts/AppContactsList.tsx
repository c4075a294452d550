import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import NoContacts from '@assets/marks/NoContacts.png'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { Text } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { type ContactListProps, ContactSectionList } from './ContactSectionList'

/** The contacts saved on the person's account. The screen around asks the circle context to load them. */
export const AppContactsList = (props: ContactListProps) => {
  const { contact, isLoading = false, getContacts } = useCircleContext()
  const [wasLoading, setWasLoading] = useState(isLoading)
  if (isLoading && !wasLoading) setWasLoading(true)

  if (!contact) {
    return (
      <NotLoaded
        error={undefined}
        isFetching={isLoading || !wasLoading}
        onRetry={() => void getContacts().catch(() => undefined)}
        title="Your contacts could not be loaded"
      />
    )
  }
  if (contact.Records?.length) return <ContactSectionList contacts={contact.Records} {...props} />
  return (
    <View style={styles.empty}>
      <Image accessible={false} accessibilityLabel="" source={NoContacts} style={styles.picture} />
      <Text h5 role="heading" style={styles.title}>
        No contacts found
      </Text>
      <Text body_1 style={styles.text}>
        Any contacts that you add manually will be saved here.
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  picture: { height: normalize(96), width: normalize(96) },
  title: { fontWeight: '700', marginTop: normalize(12), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(6), maxWidth: normalize(260), textAlign: 'center' },
})
