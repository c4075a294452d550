import EmptyImage from '@assets/marks/EmptyImage.png'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { inviteScreenStyles } from '@/screens/circles'
import { useGetTripsCirclesQuery } from '@/services/api/tripsApi'
import type { SelectedContactsParams } from '@/services/records/routes'
import type { Contact, PhoneContact } from '@/services/records/social'
import { useAppSelector } from '@/services/store/hooks'
import { showFailure } from '@/services/utils/failure'
import { toggled } from '@/services/utils/toggled'
import { getImageCDNUrl } from '@/services/utils/urls'
import { AvatarWithSubHeader, Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { colorPalette, normalize } from '@/ui/theme'

import { CreateCircleModal } from './CreateCircleModal'
import { NameCircleModal } from './NameCircleModal'
import { hasUnsentCircle } from './unsentCircle'
import { useFirstCircle } from './useFirstCircle'

/** Review step of the trip's invitations. */
export const ReviewInviteList: ScreenOf<SelectedContactsParams> = ({ route: { params } }) => {
  const { selectedContacts: contacts = [], duringCircleCreation } = params
  const trip = useAppSelector(({ trips }) => trips.selectedTrip)
  const circles = useGetTripsCirclesQuery(undefined, { refetchOnMountOrArgChange: true })
  const firstCircle = useFirstCircle()
  const [ticked, setTicked] = useState(contacts)
  const [isLinkedCircle, setLinkedCircle] = useState(true)
  const [question, setQuestion] = useState<'create' | 'name'>()
  const [circleName, setCircleName] = useState('')
  const isCircleShown = hasUnsentCircle(trip)
  const isLoading = circles.isFetching || firstCircle.isRunning

  const isContactSelected = (id: string) => ticked.some(({ Id }) => Id === id)
  const toggleContact = (contact: Contact | PhoneContact) => setTicked(toggled(ticked, contact, ({ Id }) => Id))

  /** `invitedIds`: contacts already invited to the new circle, who need no invitation to the trip. */
  const openMessage = (invitedIds?: string[]) => {
    const uninvited = invitedIds ? ticked.filter(({ Id }) => !invitedIds.includes(Id)) : []
    const hasCreatedCircle = invitedIds !== undefined && uninvited.length === 0
    openScreen('TripsStack', {
      screen: 'InviteToCircleScreen',
      params: {
        selectedContacts: uninvited.length > 0 ? uninvited : ticked,
        duringCircleCreation,
        isLinkedCircle,
        ...(hasCreatedCircle && { hasCreatedCircle }),
      },
    })
  }

  const confirm = async () => {
    if (firstCircle.isCreated) return firstCircle.inviteMore(ticked, openMessage)
    if (circles.data && !circles.isError) return circles.data.length > 0 ? openMessage() : setQuestion('create')
    const { error } = await circles.refetch()
    if (error) showFailure(error)
  }

  const closeNaming = () => {
    setQuestion(undefined)
    setCircleName('')
  }

  return (
    <View style={styles.screen}>
      <HeaderStack />
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <Text aria-level={1} h5 role="heading" style={inviteScreenStyles.heading}>
            Review your invite list
          </Text>
          <Text body_2 style={inviteScreenStyles.description}>
            Review and confirm your list below. You can invite more travelers or go to your Circle to manage your group.
          </Text>
        </View>
        {isCircleShown ? (
          <View style={styles.section}>
            <Text h5 role="heading" style={styles.heading}>
              Linked Circle
            </Text>
            <AvatarWithSubHeader
              fullName={trip.circleName ?? ''}
              isChecked={isLinkedCircle}
              localImg={EmptyImage}
              setSelectedContacts={() => setLinkedCircle(!isLinkedCircle)}
              uri={getImageCDNUrl(trip.circlePhoto)}
            />
          </View>
        ) : null}
        {contacts.length > 0 ? (
          <View style={styles.section}>
            <Text h5 role="heading" style={styles.heading}>
              {trip.inviteSentToCircleAt ? 'Individual' : 'Other Travelers'}
            </Text>
            {contacts.map(contact => (
              <AvatarWithSubHeader
                email={contact.Email}
                fullName={contact.Name || contact.Phone || contact.Email}
                isChecked={isContactSelected(contact.Id)}
                key={contact.Id}
                setSelectedContacts={() => toggleContact(contact)}
                subHeader={contact.Phone}
                uri={contact.Avatar}
              />
            ))}
          </View>
        ) : null}
      </ScrollView>
      <ScreenFooter>
        <Button
          disabled={isLoading || (ticked.length === 0 && !(isCircleShown && isLinkedCircle))}
          fullWidth
          loader={isLoading}
          onPress={() => void confirm()}
          text="Confirm Invite Message"
        />
      </ScreenFooter>
      <CreateCircleModal
        onClose={() => {
          setQuestion(undefined)
          openMessage()
        }}
        onCreateCircle={() => setQuestion('name')}
        visible={question === 'create'}
      />
      <NameCircleModal
        circleName={circleName}
        isLoading={firstCircle.isRunning}
        onChangeCircleName={setCircleName}
        onClose={closeNaming}
        onCreateCircle={() =>
          firstCircle.handleCreateCircleWithName(circleName, ticked, invitedIds => {
            closeNaming()
            openMessage(invitedIds)
          })
        }
        visible={question === 'name'}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  content: { gap: normalize(28), padding: normalize(16), paddingTop: 0 },
  section: { gap: normalize(16) },
  heading: { fontWeight: '700' },
})
