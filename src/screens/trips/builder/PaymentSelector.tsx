import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'

import { GroupTypeOption } from '@/services/records/trips'

import { PaymentSelectorOptions } from '../answers/PaymentSelectorOptions'
import { PaymentTip } from '../answers/PaymentTip'
import type { TripsStackParams } from '../routes'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useTripAnswers } from './useTripAnswers'

export const PaymentSelector = ({ navigation }: NativeStackScreenProps<TripsStackParams, 'PaymentSelector'>) => {
  const { setting, answer } = useTripAnswers()
  const [payment, setPayment] = useState(setting.GroupPayType)

  return (
    <TripBuilderFrame
      cancelTo="trips"
      isComplete={Boolean(payment)}
      onNext={() => {
        answer({ GroupPayType: payment })
        navigation.navigate('GroupDetails')
      }}
      progress={20}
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
