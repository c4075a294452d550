/*
 * Asks a group how it will pay. The choice stays in local state and reaches the draft only when
 * the frame's button runs `answer`.
 */
import { useState } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import { GroupTypeOption } from '@/services/records/trips'

import { PaymentSelectorOptions } from '../answers/PaymentSelectorOptions'
import { PaymentTip } from '../answers/PaymentTip'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useTripAnswers } from './useTripAnswers'

export const PaymentSelector: ScreenOf = () => {
  const { setting, answer } = useTripAnswers()
  // Seeded once from the stored answer, so a later visit shows the earlier choice. While it is
  // empty, the frame's button stays disabled.
  const [payment, setPayment] = useState(setting.GroupPayType)

  return (
    <TripBuilderFrame
      isComplete={Boolean(payment)}
      onNext={() => answer({ GroupPayType: payment })}
      question="How will the group pay for this?"
    >
      <PaymentSelectorOptions
        disablePayingForEveryone={setting.GroupType === GroupTypeOption.Ten}
        selectedOption={payment}
        setSelectedOption={setPayment}
      />
      <PaymentTip />
    </TripBuilderFrame>
  )
}
