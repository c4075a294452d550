import { useIsFocused } from '@react-navigation/native'
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useAuthContext } from '@/services/contexts/AuthContext'
import type { Circle } from '@/services/records/social'
import { CoverScroller } from '@/ui/headers/CoverScroller'
import { useCoverScroll } from '@/ui/headers/useCoverScroll'
import { colorPalette, normalize } from '@/ui/theme'

import { CircleDetailsFooter } from './CircleDetailsFooter'
import { CircleDetailsHeader, CircleTab } from './CircleDetailsHeader'
import { CircleDetailsMembers } from './CircleDetailsMembers'
import { CircleHero } from './CircleHero'
import { NoCircle } from './NoCircle'
import { OverviewTab } from './OverviewTab'
import { TripsTab } from './TripsTab'
import { showInvited, useCircleChanges } from './useCircleChanges'
import { useShownCircle } from './useShownCircle'

type Params = {
  circleId?: string
  /** A record that the caller has already loaded. */
  circleDetails?: Circle
  invitesSent?: string | false | null
  /** A new value requests the circle's trips again. */
  refreshTrigger?: number
  selectedTab?: 'Trips'
}

export const CircleDetails: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const circleId = params.circleId ?? params.circleDetails?.Id ?? ''
  const { circle, ...state } = useShownCircle(circleId, params.circleDetails)
  return circle ? <CirclePage circle={circle} key={circle.Id} params={params} /> : <NoCircle {...state} />
}

const CirclePage = ({ circle, params }: { circle: Circle; params: Params }) => {
  const navigation = useScreen<Params>()
  const userId = useAuthContext().auth.user?.userId
  const isOwner = userId === circle.CreatedBy
  const [activeTabId, setActiveTabId] = useState<CircleTab>(CircleTab.Overview)
  const toastBottom = normalize(activeTabId === CircleTab.Members ? 110 : 50)
  const { selectedIds, setSelectedIds, ...changes } = useCircleChanges(circle, toastBottom)

  // Render the header first and the tab's content at low priority.
  const isHeaderRendered = useDeferredValue(true, false)
  const { page, scrollY, onScroll, showTabTop } = useCoverScroll()

  // Each focus scrolls back to the cover.
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const step = requestAnimationFrame(() => {
      scrollY.stopAnimation()
      scrollY.setValue(0)
      page.current?.scrollTo({ animated: false, y: 0 })
    })
    return () => cancelAnimationFrame(step)
  }, [isFocused, page, scrollY])

  const showTab = (tab: number) => {
    setActiveTabId(tab)
    showTabTop()
  }

  const { invitesSent, selectedTab } = params
  const confirmInvites = useEffectEvent(() => {
    navigation.setParams({ invitesSent: null })
    showInvited(toastBottom)
  })
  useEffect(() => {
    if (invitesSent) confirmInvites()
  }, [invitesSent])

  // Set after a trip was created for the circle.
  const [appliedTab, setAppliedTab] = useState<string>()
  if (appliedTab !== selectedTab) {
    setAppliedTab(selectedTab)
    if (selectedTab === 'Trips') setActiveTabId(CircleTab.Trips)
  }
  useEffect(() => {
    if (selectedTab) navigation.setParams({ selectedTab: undefined })
  }, [selectedTab, navigation])

  return (
    <View style={styles.screen}>
      <CircleDetailsHeader
        activeTabId={activeTabId}
        circleId={circle.Id}
        isOwner={isOwner}
        name={circle.Name}
        scrollY={scrollY}
        setActiveTabId={showTab}
      />
      <CoverScroller onScroll={onScroll} page={page}>
        <CircleHero circle={circle} isOwner={isOwner} scrollY={scrollY} />
        {isHeaderRendered && activeTabId === CircleTab.Overview ? (
          <OverviewTab
            circleId={circle.Id}
            invitations={circle.Invitations}
            isOwner={isOwner}
            members={circle.Members}
            setActiveTabId={showTab}
          />
        ) : null}
        {activeTabId === CircleTab.Trips ? <TripsTab circle={circle} refreshTrigger={params.refreshTrigger} /> : null}
        {activeTabId === CircleTab.Members ? (
          <CircleDetailsMembers
            circleDetails={circle}
            handleDeleteMemberOrInvitation={changes.removeOne}
            onSelectMemberOrInvitation={setSelectedIds}
            selectedMemberOrInvitationIds={selectedIds}
            userId={userId}
          />
        ) : null}
      </CoverScroller>
      {activeTabId === CircleTab.Members && isOwner ? (
        <CircleDetailsFooter
          isChanging={changes.isChanging}
          invitedMembersIds={circle.Invitations?.map(({ Id }) => Id) ?? []}
          onDeleteCircleInvitations={changes.removeInvitations}
          onDeleteCircleMembers={changes.removeMembers}
          onResendCircleInvitations={changes.resendInvitations}
          onSelectMemberOrInvitation={setSelectedIds}
          selectedMemberOrInvitationIds={selectedIds}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
})
