import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useScreenActiveCheck } from '@/platform/useScreenActiveCheck'
import type { ContactRequest, PhoneContact } from '@/services/records/social'
import { showFailure } from '@/services/utils/failure'
import { Button, HeaderStack, InputSearch, Tabs } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { AppContactsList } from '../contacts/AppContactsList'
import { PhoneContactsList } from '../contacts/PhoneContactsList'
import { useContactChoice } from '../contacts/useContactChoice'
import { LeaveCircleSheet } from '../create/LeaveCircleSheet'

type Params = {
  duringCircleCreation?: boolean
  /** Contacts just saved, to be selected. */
  addedUsers?: ContactRequest[]
  /** An edited phone contact, which replaces the selected one. */
  corrected?: PhoneContact
}

enum Source {
  Wenlow = 1,
  Phone,
}

const tabs = [
  { id: Source.Wenlow, label: 'WENLOW CONTACTS' },
  { id: Source.Phone, label: 'PHONE CONTACTS' },
]

export const CreateCircleAddFromContactsScreen: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { duringCircleCreation, addedUsers, corrected } = params
  const navigation = useScreen<Params>()
  const isFocused = useIsFocused()
  const isOpen = useScreenActiveCheck()
  const leaveSheet = useRef<SheetRef>(null)
  const [source, setSource] = useState<Source>(Source.Wenlow)
  const { chosen, setChosen, load, isIncomplete, listProps, search } = useContactChoice()

  const [applied, setApplied] = useState<PhoneContact>()
  if (corrected && corrected !== applied) {
    setApplied(corrected)
    setChosen(before => before.map(one => (one.Id === corrected.Id ? corrected : one)))
  }

  const loadInView = useEffectEvent(() => {
    load(addedUsers).catch(error => isOpen() && showFailure(error))
    // Clear the parameter so that contacts deselected later aren't selected again.
    if (addedUsers) navigation.setParams({ addedUsers: undefined })
  })
  useEffect(() => {
    if (isFocused) loadInView()
  }, [isFocused])

  const addContact = () =>
    openScreen('CirclesStack', { screen: 'CreateCircleAddContact', params: { duringCircleCreation } })
  const addIcon = <Icon color={colorPalette.cyan[900]} name="UserCircleAdd" size={normalize(36)} />

  return (
    <View style={styles.screen}>
      <HeaderStack
        {...(duringCircleCreation
          ? { onRightIconPress: addContact, rightIcon: addIcon, rightIconLabel: 'Add a contact' }
          : {
              leftIcon: addIcon,
              leftIconLabel: 'Add a contact',
              onLeftIconPress: addContact,
              onRightIconPress: () => leaveSheet.current?.present(),
              rightIcon: <Icon name="Close" size={normalize(30)} />,
              rightIconLabel: 'Close',
            })}
        headerName=" Invite Circle Members"
      />
      <View style={styles.search}>
        <InputSearch {...search} />
      </View>
      <Tabs activeTabId={source} onTabItemPress={setSource} style={styles.tabs} tabs={tabs} />
      <View style={styles.body}>
        {source === Source.Wenlow ? <AppContactsList {...listProps} /> : <PhoneContactsList {...listProps} />}
      </View>
      <ScreenFooter>
        <Button
          disabled={chosen.length === 0 || isIncomplete}
          fullWidth
          loader={isIncomplete}
          onPress={() =>
            openScreen('CirclesStack', {
              screen: 'ReviewInviteListScreen',
              params: { selectedContacts: chosen, duringCircleCreation },
            })
          }
          text="Review invite list"
        />
      </ScreenFooter>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveInviteMembers={!duringCircleCreation} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  search: { paddingBottom: normalize(8), paddingHorizontal: normalize(16) },
  tabs: { boxShadow: '0 4px 8px rgba(46, 46, 48, 0.08)', flexGrow: 0, zIndex: 1 },
  body: { flex: 1 },
})
