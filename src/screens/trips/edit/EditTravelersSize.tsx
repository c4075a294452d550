import { useState } from 'react'

import { GroupTypeOption } from '@/services/records/trips'
import { EditFrame } from '@/ui/forms/EditFrame'

import { TravelersSizeOptions } from '../answers/TravelersSizeOptions'
import { useTripEdit } from './useTripEdit'

export const EditTravelersSize = () => {
  const { trip, isRunning, saveSetting } = useTripEdit()
  const stored = trip.setting?.GroupType
  const [size, setSize] = useState(stored ?? undefined)

  const save = () => {
    if (!size) return
    const isAlone = size === GroupTypeOption.JustMyself
    void saveSetting({ GroupType: size, ...(isAlone && { AdultsCount: 1, ChildrenCount: null }) })
  }

  return (
    <EditFrame
      canSave={Boolean(size) && size !== stored}
      isRunning={isRunning}
      onSave={save}
      question="How many travelers are you planning this trip for?"
      title="Group Size"
    >
      <TravelersSizeOptions selectedOption={size} setSelectedOption={setSize} />
    </EditFrame>
  )
}
