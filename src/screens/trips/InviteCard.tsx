import EmptyTrip from '@assets/pictures/EmptyTrip.webp'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import type { TripInvite } from '@/services/records/trips'
import { getInitials } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

const SHOWN_MEMBERS = 3

export const InviteCard = ({ invite: { trip, invitedBy, circle } }: { invite: TripInvite }) => (
  <View style={styles.card}>
    <Image
      contentFit="cover"
      source={trip.tripPhoto ? { uri: getImageCDNUrl(trip.tripPhoto) } : EmptyTrip}
      style={styles.photo}
    />
    <View style={styles.inviter}>
      <Avatar
        imgAlt={getInitials(invitedBy.name, invitedBy.lastName)}
        size={88}
        uri={getImageCDNUrl(invitedBy.photo)}
      />
    </View>
    <Text numberOfLines={1} style={styles.name}>
      {[invitedBy.name, invitedBy.lastName].filter(Boolean).join(' ')}
    </Text>
    <Text style={styles.text}>Invited you to join a trip they are planning</Text>
    <Text numberOfLines={3} style={[styles.text, styles.trip]}>{`“${trip.name}”.`}</Text>
    {circle ? <Circle {...circle} /> : null}
  </View>
)

const Circle = ({ name, members = [] }: NonNullable<TripInvite['circle']>) => {
  const more = members.length - SHOWN_MEMBERS
  return (
    <View style={styles.circle}>
      <Text numberOfLines={1} style={styles.text}>
        {name}
      </Text>
      <View style={styles.members}>
        {members.slice(0, SHOWN_MEMBERS).map(({ userId, firstName, lastName, photo }) => (
          <View key={userId} style={styles.member}>
            <Avatar
              imgAlt={getInitials(firstName, lastName)}
              outline
              size={40}
              textStyle={styles.initials}
              uri={getImageCDNUrl(photo)}
            />
          </View>
        ))}
        {more > 0 ? (
          <View style={styles.member}>
            <Avatar backgroundStyle={styles.more} imgAlt={`+${more}`} outline size={40} textStyle={styles.initials} />
          </View>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: normalize(24) },
  photo: { borderRadius: 20, height: normalize(172), width: normalize(274) },
  inviter: { marginTop: -44 },
  name: {
    color: colorPalette.white,
    fontSize: normalize(19),
    fontWeight: '700',
    lineHeight: normalize(26),
    marginTop: normalize(8),
    textAlign: 'center',
  },
  text: { color: colorPalette.white, fontSize: normalize(16), lineHeight: normalize(22), textAlign: 'center' },
  trip: { fontWeight: '700' },
  circle: { alignItems: 'center', marginTop: 10, maxWidth: '100%' },
  members: { flexDirection: 'row', marginTop: 6, paddingLeft: 14 },
  member: { marginLeft: -14 },
  initials: { fontSize: 13, fontWeight: '700' },
  more: { backgroundColor: colorPalette.cyan[900] },
})
