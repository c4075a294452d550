import { StyleSheet, View } from 'react-native'

import { FlashList } from '@/platform/longList'
import { AvatarWithSubHeader, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { type AnyContact, contactRows } from './contactSections'

export type ContactListProps = {
  searchText: string
  selectedContacts: AnyContact[]
  /** Called with the pressed contact, selected or not. */
  onContactSelect: (contact: AnyContact) => void
}

export const ContactSectionList = ({
  contacts,
  searchText,
  selectedContacts,
  onContactSelect,
}: ContactListProps & { contacts: AnyContact[] }) => {
  const rows = contactRows(contacts, searchText)
  const chosen = new Set(selectedContacts.map(({ Id }) => Id))
  return (
    <FlashList
      contentContainerStyle={styles.list}
      data={rows}
      extraData={selectedContacts}
      getItemType={row => ('letter' in row ? 'letter' : 'contact')}
      keyboardShouldPersistTaps="handled"
      keyExtractor={row => ('letter' in row ? row.letter : row.contact.Id)}
      // FlashList would keep the offset and hide rows inserted at the top.
      maintainVisibleContentPosition={{ disabled: true }}
      renderItem={({ item }) =>
        'letter' in item ? (
          <Text h6 role="heading" style={styles.letter}>
            {item.letter}
          </Text>
        ) : (
          <View style={styles.row}>
            <AvatarWithSubHeader
              email={item.contact.Email}
              fullName={item.contact.Name || item.contact.Phone || item.contact.Email}
              isChecked={chosen.has(item.contact.Id)}
              phoneNumber={item.contact.Phone}
              setSelectedContacts={() => onContactSelect(item.contact)}
              uri={item.contact.Avatar}
            />
          </View>
        )
      }
      showsVerticalScrollIndicator={false}
    />
  )
}

const styles = StyleSheet.create({
  list: { paddingBottom: normalize(16), paddingHorizontal: normalize(16) },
  letter: { color: colorPalette.black[500], fontWeight: '700', paddingTop: normalize(14) },
  row: { paddingVertical: normalize(8) },
})
