import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { AppContactsList, PhoneContactsList, useContactChoice } from '@/screens/circles'
import type { Contact, PhoneContact } from '@/services/records/social'
import { useAppSelector } from '@/services/store/hooks'
import { showFailure } from '@/services/utils/failure'
import { Button, HeaderStack, InputSearch, Tabs, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { AddContacts } from './AddContacts'
import { closeInvites } from './closeInvites'
import { OutsideCircleInfoModal } from './OutsideCircleInfoModal'
import { hasUnsentCircle } from './unsentCircle'

type Params = { duringCircleCreation?: boolean }

enum Source {
  Wenlow = 1,
  Phone,
  New,
}

const tabs = [
  { id: Source.Wenlow, label: 'WENLOW' },
  { id: Source.Phone, label: 'PHONE' },
  { id: Source.New, label: 'ADD NEW' },
]

export const SavedContacts: ScreenOf<Params | undefined> = ({ route: { params } }) => {
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const isFocused = useIsFocused()
  const [source, setSource] = useState<Source>(Source.Wenlow)
  const { chosen, setChosen, load, isIncomplete, listProps, search } = useContactChoice({ acceptsNameOnly: true })
  const [explainedFor, setExplainedFor] = useState<string | null>()
  const invitedAt = trip.inviteSentToCircleAt

  const loadContacts = (...typed: Parameters<typeof load>) => void load(...typed).catch(error => showFailure(error))
  const loadInView = useEffectEvent(() => loadContacts())
  useEffect(() => {
    if (isFocused) loadInView()
  }, [isFocused])

  const review = (selectedContacts: (Contact | PhoneContact)[]) =>
    openScreen('TripsStack', {
      screen: 'ReviewInviteList',
      params: { selectedContacts, duringCircleCreation: params?.duringCircleCreation },
    })

  return (
    <View style={styles.screen}>
      <HeaderStack
        headerName=" Invite Travelers"
        onRightIconPress={closeInvites}
        rightIcon={<Icon name="Close" size={normalize(30)} />}
        rightIconLabel="Close"
      />
      <Tabs activeTabId={source} onTabItemPress={setSource} style={styles.tabs} tabs={tabs} />
      {source === Source.New ? null : (
        <View style={styles.search}>
          <View style={styles.field}>
            <InputSearch {...search} />
          </View>
          {chosen.length > 0 ? (
            <Text body_1 onPress={() => setChosen([])} style={styles.clear}>
              Clear
            </Text>
          ) : null}
        </View>
      )}
      <View style={styles.body}>
        {source === Source.Wenlow ? <AppContactsList {...listProps} /> : null}
        {source === Source.Phone ? <PhoneContactsList {...listProps} /> : null}
        {source === Source.New ? <AddContacts onSending={(typed, saving) => loadContacts([typed], saving)} /> : null}
      </View>
      <ScreenFooter>
        <Button
          disabled={chosen.length === 0 || isIncomplete || source === Source.New}
          fullWidth
          loader={isIncomplete && source !== Source.New}
          onPress={() => review(chosen)}
          text={`Review invite${chosen.length > 1 ? 's' : ''} (${chosen.length})`}
        />
        {trip.circleId ? (
          <Text h6 onPress={() => (hasUnsentCircle(trip) ? review([]) : closeInvites())} style={styles.skip}>
            Skip
          </Text>
        ) : null}
      </ScreenFooter>
      <OutsideCircleInfoModal
        circleId={trip.circleId}
        onClose={() => setExplainedFor(invitedAt)}
        visible={isFocused && Boolean(invitedAt) && explainedFor !== invitedAt}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  tabs: { boxShadow: '0 4px 8px rgba(46, 46, 48, 0.08)', flexGrow: 0, zIndex: 1 },
  search: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: normalize(12),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(14),
  },
  field: { flex: 1 },
  clear: { color: colorPalette.error[900] },
  body: { flex: 1 },
  skip: { color: colorPalette.cyan[900], fontWeight: '700', paddingVertical: normalize(10), textAlign: 'center' },
})
