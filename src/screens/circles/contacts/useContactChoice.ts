import { useState } from 'react'

import { toggled } from '@/services/utils/toggled'

import type { ContactListProps } from './ContactSectionList'
import type { AnyContact } from './contactSections'

/** Whom people tick in the lists of contacts, which share the choice and what is searched for. */
export const useContactChoice = () => {
  const [searchText, setSearchText] = useState('')
  const [chosen, setChosen] = useState<AnyContact[]>([])
  const listProps: ContactListProps = {
    searchText,
    selectedContacts: chosen,
    onContactSelect: one => setChosen(before => toggled(before, one, ({ Id }) => Id)),
  }
  return { chosen, setChosen, listProps, search: { onChange: setSearchText, value: searchText } }
}
