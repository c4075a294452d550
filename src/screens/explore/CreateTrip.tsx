import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { showAlert } from '@/platform/alert'
import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useIsOpen } from '@/platform/useIsOpen'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useMakeOneTrip } from '@/services/api/useMakeOneTrip'
import type { Place } from '@/services/records/places'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { failureText } from '@/services/utils/failure'
import { Button, HeaderStack } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

import { TripNameInput, tripNameMistake } from './TripNameInput'
import { TripNamePage } from './TripNamePage'

type Params = {
  startDate?: string | null
  endDate?: string | null
  numAdults?: number | null
  numChildren?: number | null
  location?: Place | null
}

/** Makes a trip from a name and what a search already knows of it. */
export const CreateTrip: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const isOpen = useIsOpen()
  const { startDate = null, endDate = null, numAdults = null, numChildren = null, location = null } = params
  const { makeOneTrip } = useMakeOneTrip()
  const [updateTrip] = useUpdateTripsMutation()
  const [name, setName] = useState('')
  const [isCreating, setCreating] = useState(false)
  const mistake = tripNameMistake(name)

  const create = async () => {
    setCreating(true)
    const { tripId, error } = await makeOneTrip(name)
    if (tripId) {
      const setting = { AdultsCount: numAdults, ChildrenCount: numChildren }
      // What fails to reach the trip is asked for again by the builder, which follows the trips on this list.
      await updateTrip({ id: tripId, location, startDate, endDate, setting })
      await WenlowUserSettings.addTripToBuilderFlowList(tripId).catch(console.warn)
      if (isOpen()) goBack()
    } else showAlert('Error', failureText(error))
    setCreating(false)
  }

  return (
    <TripNamePage
      field={<TripNameInput mistake={name.trim() ? mistake : ''} name={name} setName={setName} />}
      footer={
        <ScreenFooter>
          <Button
            disabled={Boolean(mistake) || isCreating}
            loader={isCreating}
            onPress={() => void create()}
            style={styles.button}
            text="Create"
          />
        </ScreenFooter>
      }
      header={
        <HeaderStack
          headerName="Create Trip"
          onRightIconPress={goBack}
          rightIcon={<Icon name="Close" size={normalize(30)} />}
          rightIconLabel="Close"
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', width: normalize(120) },
})
