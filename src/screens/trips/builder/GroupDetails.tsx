import { useState } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import { GroupPayTypeOption, GroupTypeOption } from '@/services/records/trips'

import { GroupDetailsOptions, GroupOptions } from '../answers/GroupDetailsOptions'
import { LargeGroupNotice } from '../answers/LargeGroupNotice'
import { TravelerCounters } from '../answers/TravelerCounters'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useTripAnswers } from './useTripAnswers'

const MOST_FOR_ONE_PAYER = 9

export const GroupDetails: ScreenOf = () => {
  const { setting, answer } = useTripAnswers()
  const [adults, setAdults] = useState(1)
  const [children, setChildren] = useState(0)
  const [going, setGoing] = useState<GroupOptions>()
  const needsAgent =
    setting.GroupPayType !== GroupPayTypeOption.SplitBill &&
    (setting.GroupType === GroupTypeOption.Ten || adults + children > MOST_FOR_ONE_PAYER)

  return (
    <TripBuilderFrame
      isComplete={!needsAgent}
      onNext={() =>
        answer({
          AdultsCount: adults,
          ChildrenCount: children || null,
          IsOwnerGoing: going !== GroupOptions.NOT_GOING,
        })
      }
      question="How many travelers are you personally paying for?"
    >
      <TravelerCounters adults={adults} kids={children} setAdults={setAdults} setKids={setChildren} />
      <GroupDetailsOptions selectedOption={going} setSelectedOption={setGoing} />
      {needsAgent ? <LargeGroupNotice /> : null}
    </TripBuilderFrame>
  )
}
