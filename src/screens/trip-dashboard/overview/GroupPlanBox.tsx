import plan from '@assets/marks/overview-plan.png'

import { useClockValue } from '@/platform/useClockValue'
import { DashboardTab, PlanTab } from '@/services/records/routes'
import type { TripPlanItem, TripSummary } from '@/services/records/trips'
import { counted } from '@/services/utils/texts'
import { Button, Text } from '@/ui'

import { LearnMore } from '../shared/LearnMore'
import { SavedTripsView } from '../shared/SavedTripsView'
import { OverviewBox } from './OverviewBox'
import { overviewStyles as styles } from './overviewStyles'
import { planProgress } from './progress'

type Props = {
  isOwner: boolean
  items: TripPlanItem[]
  summary?: TripSummary
  going: number
  openPlan: (tab: DashboardTab, planTab: PlanTab) => void
  onSearch: () => void
  onExplain: () => void
}

export const GroupPlanBox = ({ isOwner, items, summary, going, openPlan, onSearch, onExplain }: Props) => {
  const news = useClockValue(() => {
    const { added } = planProgress(items, summary, going)
    return added > 0 ? `${added} new ${added > 1 ? 'items were' : 'item was'} added to the Group Plan!` : ''
  })
  if (items.length === 0) {
    return (
      <OverviewBox
        isEmpty
        mark={plan}
        title={
          isOwner
            ? 'Build the perfect plan for your Trip'
            : 'Your planner has not saved items to the Group Plan. Give them a nudge!'
        }
      >
        {isOwner ? (
          <>
            <Text body_1>Save stays, flights, activities, and cars to one spot, then purchase them together.</Text>
            <Button fullWidth onPress={onSearch} text="Start Saving To Your Group Plan" textStyle={styles.longLabel} />
          </>
        ) : null}
        <LearnMore onPress={onExplain} style={styles.explained} text="Learn more about how Group Plan work." />
      </OverviewBox>
    )
  }

  const { purchased, travelers } = planProgress(items, summary, going)
  const open = () => openPlan(DashboardTab.GroupPlan, PlanTab.GroupPlan)
  return (
    <OverviewBox mark={plan} title="Group Plan">
      <Text body_2 style={styles.figures}>
        {`${counted(items.length, 'Item')} • ${purchased}/${travelers} Travelers purchased`}
      </Text>
      {news ? <Text body_1>{news}</Text> : null}
      <SavedTripsView userTripList={items} />
      <Button fullWidth onPress={open} text="View Group Plan And Purchase!" textStyle={styles.longLabel} />
    </OverviewBox>
  )
}
