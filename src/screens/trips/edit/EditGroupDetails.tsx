import { GroupPayTypeOption, GroupTypeOption } from '@/services/records/trips'
import { EditFrame } from '@/ui/forms/EditFrame'

import { GroupDetailsOptions, GroupOptions } from '../answers/GroupDetailsOptions'
import { LargeGroupNotice } from '../answers/LargeGroupNotice'
import { TravelerCounters } from '../answers/TravelerCounters'
import { useIsPlanner } from './useIsPlanner'
import { useOwnAnswers } from './useOwnAnswers'
import { useStoredChoice } from './useStoredChoice'
import { useTripEdit } from './useTripEdit'

export const EditGroupDetails = () => {
  const { trip, isRunning, saveSetting, saveTraveller } = useTripEdit()
  const isPlanner = useIsPlanner()
  const { traveler } = useOwnAnswers()
  const { GroupType, GroupPayType, IsOwnerGoing } = trip.setting ?? {}
  const stored = isPlanner ? trip.setting : traveler
  const [adults, setAdults] = useStoredChoice(stored?.AdultsCount || 1)
  const [children, setChildren] = useStoredChoice(stored?.ChildrenCount || 0)
  // Absent means undecided, not "I'm not going".
  const [going, setGoing] = useStoredChoice(isPlanner && IsOwnerGoing === false ? GroupOptions.NOT_GOING : undefined)

  const save = () => {
    const party = { AdultsCount: adults, ChildrenCount: children || null }
    void (isPlanner
      ? saveSetting({ ...party, IsOwnerGoing: going !== GroupOptions.NOT_GOING })
      : saveTraveller(traveler, party))
  }

  return (
    <EditFrame
      canSave={adults > 0}
      isRunning={isRunning}
      onSave={save}
      question="How many travelers are you personally paying for?"
      title="Personal Group"
    >
      <TravelerCounters adults={adults} kids={children} setAdults={setAdults} setKids={setChildren} />
      <GroupDetailsOptions isOwner={isPlanner} selectedOption={going} setSelectedOption={setGoing} />
      {GroupType === GroupTypeOption.Ten && GroupPayType === GroupPayTypeOption.NoSplitBill ? (
        <LargeGroupNotice />
      ) : null}
    </EditFrame>
  )
}
