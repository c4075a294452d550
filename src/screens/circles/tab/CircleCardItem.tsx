/*
 * Draws one circle of the list as a picture card with a tag, a few member avatars and the circle's
 * name. The picture and a dark gradient fill the card, and everything rendered after them lies on
 * top. Pressing the card or the name calls `onPress`, while an avatar opens that member's profile
 * instead. The card keeps no state, so it depends entirely on the record it is given.
 */
import EmptyCircle from '@assets/pictures/EmptyCircle.webp'
import EmptyTrip from '@assets/pictures/EmptyTrip.webp'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'

import type { Circle, CircleMember } from '@/services/records/social'
import { hasLargeHeight } from '@/services/utils/device'
import { openProfile } from '@/services/utils/openers'
import { initialsOf } from '@/services/utils/texts'
import { getImageCDNUrl } from '@/services/utils/urls'
import { Avatar, Text } from '@/ui'
import { colorPalette, normalize, SCREEN_HEIGHT } from '@/ui/theme'

import { CircleMemberRole } from '../circleRoles'

type Props = { item: Circle; userId: string | undefined; onPress: () => void }

/**
 * Limits the avatars, not the count beside them: a circle of five shows three avatars and "5
 * members".
 */
const SHOWN_MEMBERS = 3

/**
 * Puts the owner first and sorts the others by name: Zoe, Bob (owner), Ann becomes Bob, Ann, Zoe.
 * The cut to the shown members comes after sorting, so the owner keeps a place in large circles.
 */
const leaderFirst = (one: CircleMember, other: CircleMember) => {
  if (one.Role === CircleMemberRole.OWNER) return -1
  return other.Role === CircleMemberRole.OWNER ? 1 : one.Name.localeCompare(other.Name)
}

export const CircleCardItem = ({ item, userId, onPress }: Props) => {
  // The defaults cover records without these lists: no avatars, "0 members" and no trip tag.
  const { Name, ImageUrl, Members = [], ActiveTrips = [], Deal } = item
  // The last active trip, or undefined for an empty list. It shows only without a `Deal`, because
  // both tags take the same corner.
  const trip = ActiveTrips.at(-1)
  // The card itself isn't an accessible element, since that would hide the avatars and the name
  // inside it from screen readers. `recyclingKey` keeps the previous circle's picture from showing
  // when the list reuses a card for another one. `Members` is copied before sorting because `sort`
  // works in place and would reorder the record's own array.
  return (
    <Pressable
      accessible={false}
      aria-label={Name}
      onPress={onPress}
      role="group"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      // The circle's name takes the keyboard focus.
      tabIndex={-1}
    >
      <Image
        contentFit="cover"
        recyclingKey={item.Id}
        source={ImageUrl ? { uri: ImageUrl } : EmptyCircle}
        style={StyleSheet.absoluteFill}
        transition={150}
      />
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)']} style={StyleSheet.absoluteFill} />
      {Deal ? (
        <View style={[styles.tag, styles.deal]}>
          <Text body_3 style={styles.dealText}>
            Great deals for couples right now!
          </Text>
        </View>
      ) : trip ? (
        <View style={[styles.tag, styles.trip]}>
          <Avatar localImg={EmptyTrip} size={normalize(22)} uri={trip.tripImage} />
          <Text body_3 numberOfLines={1} style={styles.tripName}>
            {trip.name}
          </Text>
          {trip.unseen ? <View accessible aria-label="New" role="img" style={styles.dot} /> : null}
        </View>
      ) : null}
      <View style={styles.members}>
        {[...Members]
          .sort(leaderFirst)
          .slice(0, SHOWN_MEMBERS)
          .map((member, index) => (
            <Pressable
              aria-label={`Profile of ${member.Name}`}
              key={member.Id}
              onPress={() => openProfile(member.UserId, userId)}
              role="button"
              style={[styles.member, index > 0 && styles.overlapping]}
            >
              <Avatar
                imgAlt={initialsOf(member.Name)}
                memberWithoutImg
                outline
                smallCircle
                uri={getImageCDNUrl(member.ImageUrl)}
              />
            </Pressable>
          ))}
        <Text body_1 style={styles.count}>{`${Members.length} members`}</Text>
      </View>
      <Text h4 numberOfLines={2} onPress={onPress} style={styles.name}>
        {Name}
      </Text>
    </Pressable>
  )
}

/**
 * `overflow: 'hidden'` clips the picture and the gradient to the round corners. On tall devices
 * the height is a quarter of the screen, so 800 gives 200. The negative margin in `overlapping`
 * goes to every avatar but the first, which keeps the row aligned with the name below.
 */
const styles = StyleSheet.create({
  card: {
    // Keeps the white texts readable while the picture loads, or can't be loaded.
    backgroundColor: colorPalette.black[500],
    borderRadius: 15,
    height: hasLargeHeight ? SCREEN_HEIGHT * 0.25 : normalize(200),
    justifyContent: 'flex-end',
    overflow: 'hidden',
    padding: normalize(16),
  },
  pressed: { opacity: 0.8 },
  tag: { borderRadius: 100, maxWidth: '80%', position: 'absolute', right: normalize(12), top: normalize(12) },
  deal: { backgroundColor: colorPalette.orange[900], paddingHorizontal: 12, paddingVertical: 4 },
  dealText: { color: colorPalette.white, fontWeight: '600' },
  trip: {
    alignItems: 'center',
    backgroundColor: colorPalette.white,
    flexDirection: 'row',
    gap: 6,
    paddingLeft: 4,
    paddingRight: 12,
    paddingVertical: 4,
  },
  tripName: { flexShrink: 1, fontWeight: '600' },
  dot: {
    backgroundColor: colorPalette.error[900],
    borderColor: colorPalette.white,
    borderRadius: 7,
    borderWidth: 2,
    height: 14,
    position: 'absolute',
    right: -2,
    top: -4,
    width: 14,
  },
  members: { alignItems: 'center', flexDirection: 'row' },
  // A white focus ring is visible on dark pictures.
  member: { borderRadius: 100, outlineColor: colorPalette.white },
  overlapping: { marginLeft: -6 },
  count: { color: colorPalette.white, fontWeight: '500', marginLeft: normalize(8) },
  name: { color: colorPalette.white, fontWeight: '700', marginTop: normalize(4), outlineColor: colorPalette.white },
})
