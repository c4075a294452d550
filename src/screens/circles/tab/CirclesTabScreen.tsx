/*
 * Shows the user's circles with filter tabs, and serves as the landing place for links and for
 * screens that end or create a circle. The circles come from the context; the filter, loading flag
 * and error are local. Route parameters act as one-time commands: a requested circle or filter is
 * applied and then cleared, so the same command works again later. What fills the screen depends
 * first on the filtered list, then on whether circles were ever loaded, and last on whether a
 * request is running.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { type ScreenOf, useScreen } from '@/platform/screenOf'
import { useRefresh } from '@/platform/useRefresh'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useCircleContext } from '@/services/contexts/CircleContext'
import type { Circle } from '@/services/records/social'
import { TabHeader } from '@/ui/headers/TabHeader'
import { useScrollBorderRadius } from '@/ui/headers/useScrollBorderRadius'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette } from '@/ui/theme'

import { CircleMemberRole, hasRole } from '../circleRoles'
import { CircleCreatedModal } from './CircleCreatedModal'
import { CircleGroupList } from './CircleGroupList'
import { FirstCircle, ManageCircle } from './NoCircles'
import { useCircleEndToasts } from './useCircleEndToasts'
import { useInviteCount } from './useInviteCount'

/**
 * The order ties filters to tab ids: a tab's id is its filter's index plus one, so JOINED at index
 * 2 has id 3. Change the tabs below along with it.
 */
const filters = ['ALL', 'MANAGE', 'JOINED'] as const
type Filter = (typeof filters)[number]

const ownTabs = [
  { id: 1, label: 'ALL' },
  { id: 2, label: 'YOU MANAGE' },
]
const joinedTab = { id: 3, label: 'YOU JOINED' }

const createCircle = () => openScreen('CirclesStack', { screen: 'CreateCircleNameScreen' })

type Params = {
  /** A new value requests the circles again. */
  v?: string
  /** Opens this circle once the list contains it. */
  circleId?: string
  /** Id of a new circle. */
  invitesSent?: string | false
  /**
   * Record of the new circle, for the dialog that `invitesSent` opens.
   */
  allDetails?: Circle
  deletedCircleName?: string
  leftCircleName?: string
  activeTabName?: Filter
}

/** Links and other screens open a circle through this tab's parameters. */
export const CirclesTabScreen: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { v, circleId, activeTabName } = params
  const navigation = useScreen<Params>()
  const isFocused = useIsFocused()
  const userId = useAuthContext().auth.user?.userId
  const { circles, getCircles } = useCircleContext()
  const { scrollY, borderRadius } = useScrollBorderRadius()
  // Starts true only without circles, which keeps the error view from flashing before the first
  // request.
  const [isLoading, setLoading] = useState(!circles)
  const [error, setError] = useState<unknown>()
  const [filter, setFilter] = useState<Filter>('ALL')
  const loadInvites = useInviteCount()
  useCircleEndToasts(params)

  const all = circles?.Records ?? []
  const managed = all.filter(circle => hasRole(circle, userId, CircleMemberRole.OWNER))
  const joined = all.filter(circle => hasRole(circle, userId, CircleMemberRole.MEMBER))
  const shown = { ALL: all, MANAGE: managed, JOINED: joined }[filter]
  // A user without circles gets no tabs under ALL, just the invitation to create one. Under
  // another filter the tabs stay even when the list becomes empty, so there is a way back.
  const hasTabs = Boolean(circles) && (all.length > 0 || filter !== 'ALL')

  const loadCircles = async () => {
    setLoading(true)
    setError(undefined)
    // A failure is kept as state rather than thrown. Circles loaded earlier stay on screen, since
    // the error view appears only without any.
    await getCircles().catch(setError)
    setLoading(false)
  }
  // Both requests start together and handle their own failures, so a failed invite count doesn't
  // hold up the list.
  useRefresh(() => {
    void loadCircles()
    void loadInvites()
  }, v)

  const openCircle = (circle: Circle) =>
    openScreen('CirclesStack', { screen: 'CircleDetails', params: { circleId: circle.Id } })
  const openRequested = useEffectEvent((circle: Circle) => {
    // Clear the parameter before leaving, otherwise coming back to this tab would open the circle
    // again.
    navigation.setParams({ circleId: undefined })
    openCircle(circle)
  })
  // Stays undefined until the tab is focused and the list contains the circle, so a link that
  // arrives before the circles are loaded waits for them.
  const requested = isFocused && circleId ? all.find(({ Id }) => Id === circleId) : undefined
  useEffect(() => {
    if (requested) openRequested(requested)
  }, [requested])

  const [appliedFilter, setAppliedFilter] = useState<Filter>()
  // Applies a requested filter during rendering. With 'MANAGE' the filter changes at once; when
  // the effect below clears the parameter, `appliedFilter` returns to undefined and the filter
  // stays on MANAGE. An unknown value from a link leaves the filter alone.
  if (activeTabName !== appliedFilter) {
    setAppliedFilter(activeTabName)
    if (activeTabName && filters.includes(activeTabName)) setFilter(activeTabName)
  }
  // Clear the parameter so that the same value takes effect again.
  useEffect(() => {
    if (activeTabName) navigation.setParams({ activeTabName: undefined })
  }, [activeTabName, navigation])

  const showFilter = (id: number) => {
    // The list is keyed by filter and starts anew at the top, so the shared offset has to go back
    // to zero with it.
    scrollY.setValue(0)
    setFilter(filters[id - 1] ?? 'ALL')
  }

  return (
    <View style={styles.screen}>
      <TabHeader
        activeTabId={filters.indexOf(filter) + 1}
        add={hasTabs ? { label: 'New circle', onPress: createCircle } : undefined}
        borderRadius={borderRadius}
        isWaiting={isLoading && !circles}
        onTabItemPress={showFilter}
        tabs={hasTabs ? [...ownTabs, ...(joined.length > 0 ? [joinedTab] : [])] : []}
        title="My Circles"
        variant="navyBlue"
      />
      {shown.length > 0 ? (
        <CircleGroupList circles={shown} key={filter} onOpen={openCircle} scrollY={scrollY} userId={userId} />
      ) : circles ? (
        filter === 'ALL' ? (
          <FirstCircle />
        ) : filter === 'MANAGE' ? (
          <ManageCircle />
        ) : null
      ) : isLoading ? null : (
        <NotLoaded
          error={error}
          isFetching={false}
          onRetry={() => void loadCircles()}
          title="Your Circles couldn't be loaded"
        />
      )}
      <CircleCreatedModal circle={params.allDetails} circleId={params.invitesSent || undefined} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.navyBlue[200], flex: 1 },
})
