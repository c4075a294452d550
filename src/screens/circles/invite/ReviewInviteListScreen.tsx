import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import type { SelectedContactsParams } from '@/services/records/routes'
import { AvatarWithSubHeader, Button, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { inviteScreenStyles } from '../contacts/inviteScreenStyles'
import { useSelectedContacts } from '../contacts/useContactChoice'
import { InviteHeader } from './InviteHeader'
import { SwipingEditRow } from './SwipingEditRow'

export const ReviewInviteListScreen: ScreenOf<SelectedContactsParams> = ({ route: { params } }) => {
  const { duringCircleCreation } = params
  const selectedContacts = useSelectedContacts(params.selectedContacts)
  return (
    <View style={styles.screen}>
      <InviteHeader duringCircleCreation={duringCircleCreation} />
      <ScrollView contentContainerStyle={styles.content} style={styles.scroller}>
        <View style={styles.heading}>
          <Text aria-level={1} h5 role="heading" style={inviteScreenStyles.heading}>
            Review your invite list
          </Text>
          <Text body_2 style={inviteScreenStyles.description}>
            You can return to the previous screen if you would like to add and/or remove users from your Circle
            invitation.
          </Text>
        </View>
        <SwipingEditRow data={selectedContacts}>
          {selectedContacts.map(({ Id, Name, Email, Phone, Avatar }) => (
            <View key={Id} style={styles.row}>
              <AvatarWithSubHeader
                email={Email}
                fullName={Name || Phone || Email}
                subHeader={Phone}
                uri={Avatar}
                withoutCheckbox
              />
            </View>
          ))}
        </SwipingEditRow>
      </ScrollView>
      <ScreenFooter>
        <Button
          fullWidth
          onPress={() =>
            openScreen('CirclesStack', {
              screen: 'InviteToCircleScreen',
              params: { selectedContacts, duringCircleCreation },
            })
          }
          text="Confirm message"
        />
      </ScreenFooter>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  scroller: { flex: 1 },
  content: { gap: normalize(20), paddingBottom: normalize(18) },
  heading: { paddingHorizontal: normalize(16) },
  row: { backgroundColor: colorPalette.white, paddingHorizontal: normalize(16), paddingVertical: normalize(9) },
})
