import { useState } from 'react'

import { useCircleContext } from '@/services/contexts/CircleContext'
import { NotLoaded } from '@/ui/status/NotLoaded'

import { type ContactListProps, ContactSectionList } from './ContactSectionList'
import { NoContactsFound } from './NoContactsFound'

/** The contacts saved on the user's account; the parent screen requests them. */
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
        title="Your contacts couldn't be loaded"
      />
    )
  }
  if (contact.Records.length) return <ContactSectionList contacts={contact.Records} {...props} />
  return <NoContactsFound text="Any contacts that you add manually will be saved here." />
}
