import TickCyan from '@assets/marks/TickCyan.png'
import TickWhite from '@assets/marks/TickWhite.png'
import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

import type { CircleInvite } from '@/services/records/social'
import { screenHeight } from '@/services/utils/device'
import { showFailure } from '@/services/utils/failure'
import { getImageAltName } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Button, LoadingSpinner, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Respond = (code: string, circleId: string) => Promise<unknown>

type Props = {
  invite: CircleInvite
  onAccept: Respond
  onDecline: Respond
  onRedirectToProfile: (userId: string) => void
}

const SHOWN_MEMBERS = 3
const SPINNER_AFTER_MS = 500

export const CircleInviteCard = ({ invite, onAccept, onDecline, onRedirectToProfile }: Props) => {
  const {
    InvitationCode,
    CircleId,
    CircleName,
    InvitedByUserId,
    InvitedByName,
    InvitedByImageUrl,
    Members = [],
  } = invite
  const [response, setResponse] = useState<'accepted' | 'declined'>()
  const more = Members.length - SHOWN_MEMBERS

  // Success removes the card, so only a failure resets it.
  const respond = async (next: NonNullable<typeof response>, send: Respond) => {
    if (response) return
    setResponse(next)
    try {
      await send(InvitationCode, CircleId)
    } catch (error) {
      setResponse(undefined)
      showFailure(error)
    }
  }

  return (
    <View style={styles.card}>
      <ProfilePicture
        user={{ Name: InvitedByName, ImageUrl: InvitedByImageUrl }}
        onPress={() => onRedirectToProfile(InvitedByUserId)}
      />
      <Text numberOfLines={2} style={[styles.text, styles.name]}>
        {InvitedByName}
      </Text>
      <Text style={styles.text}>Invited you to join their circle:</Text>
      <View style={styles.spinner}>{response ? <LateSpinner /> : null}</View>
      <Text numberOfLines={2} style={[styles.text, styles.name]}>
        {CircleName}
      </Text>
      <View style={styles.members}>
        {Members.slice(0, SHOWN_MEMBERS).map(member => (
          <View key={member.UserId} style={styles.member}>
            <ProfilePicture user={member} isSmall onPress={() => onRedirectToProfile(member.UserId)} />
          </View>
        ))}
        {more > 0 ? (
          <View style={styles.member}>
            <Avatar backgroundStyle={styles.more} imgAlt={`+${more}`} outline />
          </View>
        ) : null}
      </View>
      <View style={styles.buttons}>
        <Button
          disabled={response === 'accepted'}
          fullWidthRow
          onPress={() => void respond('declined', onDecline)}
          rightIcon={response === 'declined' ? <Image source={TickWhite} style={styles.tick} /> : undefined}
          text="Decline"
          type={response === 'declined' ? 'declineActive' : 'transparent'}
        />
        <Button
          disabled={response === 'declined'}
          fullWidthRow
          onPress={() => void respond('accepted', onAccept)}
          rightIcon={response === 'accepted' ? <Image source={TickCyan} style={styles.tick} /> : undefined}
          text="Accept"
          type="tertiary"
        />
      </View>
    </View>
  )
}

/** Most responses arrive before a spinner would help. */
const LateSpinner = () => {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), SPINNER_AFTER_MS)
    return () => clearTimeout(timer)
  }, [])
  return isDue ? <LoadingSpinner color={colorPalette.white} /> : null
}

const ProfilePicture = ({
  user,
  isSmall = false,
  onPress,
}: {
  user: { Name: string; ImageUrl: string }
  isSmall?: boolean
  onPress: () => void
}) => (
  <Pressable aria-label={`Profile of ${user.Name}`} onPress={onPress} role="button">
    <Avatar
      imgAlt={getImageAltName(user.Name)}
      largeCircle={!isSmall}
      outline={isSmall}
      uri={getImageCDNUrl(user.ImageUrl)}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: normalize(24) },
  text: { color: colorPalette.white, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  name: { fontSize: 19, fontWeight: '700', lineHeight: 26, marginTop: 8 },
  spinner: { height: normalize(24), justifyContent: 'center', marginTop: normalize(4) },
  members: { flexDirection: 'row', marginTop: normalize(10), paddingLeft: 14 },
  member: { marginLeft: -14 },
  more: { backgroundColor: colorPalette.cyan[900] },
  buttons: { flexDirection: 'row', gap: 20, marginTop: normalize(screenHeight > 850 ? 30 : 10), width: '100%' },
  tick: { height: normalize(20), width: normalize(20) },
})
