import type { Animated } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { DetailsHeader } from '@/ui'

export enum CircleTab {
  Overview = 1,
  Trips,
  Members,
}

const tabs = [
  { id: CircleTab.Overview, label: 'OVERVIEW' },
  { id: CircleTab.Trips, label: 'TRIPS' },
  { id: CircleTab.Members, label: 'MEMBERS' },
]

type Props = {
  isOwner: boolean
  circleId: string
  name: string
  scrollY: Animated.Value
  activeTabId: CircleTab
  setActiveTabId: (id: number) => void
}

export const CircleDetailsHeader = ({ isOwner, circleId, name, ...header }: Props) => {
  const openSettings = () => {
    if (isOwner) openScreen('CirclesStack', { screen: 'EditCircle', params: { id: circleId, name } })
    else openScreen('CirclesStack', { screen: 'LeaveCircleScreen', params: { circleId, name, id: circleId } })
  }
  return (
    <DetailsHeader
      {...header}
      name={name}
      other={{ settingsLabel: 'Circle settings', onSettingsPress: openSettings }}
      tabs={tabs}
    />
  )
}
