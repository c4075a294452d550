import type { NativeStackScreenProps } from '@react-navigation/native-stack'
import { useState } from 'react'

import { TravelDetailsOptions } from '../answers/TravelDetailsOptions'
import type { TripsStackParams } from '../routes'
import { TripBuilderFrame } from './TripBuilderFrame'
import { useTripAnswers } from './useTripAnswers'

export const TravelDetails = ({ navigation }: NativeStackScreenProps<TripsStackParams, 'TravelDetails'>) => {
  const { setting, answer } = useTripAnswers()
  const [options, setOptions] = useState(setting.TravelOptions ?? [])

  return (
    <TripBuilderFrame
      cancelTo="trips"
      isComplete={options.length > 0}
      onNext={() => {
        answer({ TravelOptions: options })
        navigation.navigate('TripNameImage')
      }}
      progress={33}
      question="Which travel options will the group need for this trip?"
    >
      <TravelDetailsOptions selectedOptions={options} setSelectedOptions={setOptions} />
    </TripBuilderFrame>
  )
}
