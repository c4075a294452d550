/*
 * Composes the overview of a circle from its people, its trips and a block of deals. Members and
 * invitations come in as props, while the trips are requested here by the circle's id. Each of the
 * first two sections picks a filled or an empty view from that data. The explainer sheet is
 * mounted once at the end, and its ref is shared by the first-visit hook and the link in
 * NoMembersView.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { AmazingDeals } from '@/screens/stays'
import type { CircleInvitation, CircleMember } from '@/services/records/social'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleMemberRole } from '../circleRoles'
import { HowCirclesWorkSheet } from './HowCirclesWorkSheet'
import { MembersView } from './MembersView'
import { NoMembersView } from './NoMembersView'
import { NoTripsView } from './NoTripsView'
import { TripsView } from './TripsView'
import { useCircleTrips } from './useCircleTrips'

type Props = {
  members?: CircleMember[]
  invitations?: CircleInvitation[]
  isOwner: boolean
  circleId: string
  setActiveTabId: (id: number) => void
}

export const OverviewTab = ({ members = [], invitations = [], isOwner, circleId, setActiveTabId }: Props) => {
  const explanation = useRef<SheetRef>(null)
  // While trips is undefined, NotLoaded shows the progress or the error; an empty array is a real
  // answer and leads to NoTripsView. The error is ignored once there are trips to show.
  const { data: trips, error, isFetching, refetch } = useCircleTrips(circleId)
  // The sheet is rendered in each state of the tab, so the ref doesn't depend on whether the trips
  // have loaded.
  useFirstVisit('HasVisitedBefore', () => explanation.current?.present(), { failure: 'Error checking first visit:' })

  // The owner's own record doesn't count. An owner alone with one invitation gets MembersView, and
  // an owner alone without any gets NoMembersView; for other viewers, invitations make no
  // difference.
  const hasOthers = members.some(({ Role }) => Role === CircleMemberRole.MEMBER) || (isOwner && invitations.length > 0)

  return (
    <View style={styles.tab}>
      <View style={styles.section}>
        {hasOthers ? (
          <MembersView invitations={invitations} isOwner={isOwner} members={members} setActiveTabId={setActiveTabId} />
        ) : (
          <NoMembersView invitesCount={invitations.length} presRef={explanation} />
        )}
      </View>
      <View style={styles.section}>
        {!trips ? (
          <NotLoaded error={error} isFetching={isFetching} onRetry={refetch} title="The trips couldn't be loaded" />
        ) : trips.length > 0 ? (
          <TripsView circleId={circleId} setActiveTabId={setActiveTabId} trips={trips} />
        ) : (
          <NoTripsView circleId={circleId} withHeading />
        )}
      </View>
      <AmazingDeals style={styles.deals} />
      <HowCirclesWorkSheet ref={explanation} />
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { backgroundColor: '#F1F2F3', flexGrow: 1 },
  section: {
    borderBottomColor: colorPalette.black[300],
    borderBottomWidth: 1,
    paddingVertical: normalize(32),
  },
  deals: { paddingVertical: normalize(28) },
})
