import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { goBack } from '@/platform/navigation'
import type { ScreenOf } from '@/platform/screenOf'
import { useUpdateTripsMutation } from '@/services/api/tripsApi'
import { useCreateTripFromName } from '@/services/api/useCreateTripFromName'
import type { Place } from '@/services/records/places'
import { WenlowUserSettings } from '@/services/storage/WenlowUserSettings'
import { Button, HeaderStack } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
import { useAction } from '@/ui/forms/useAction'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

import { newTripNameError, TripNameInput } from '../answers/TripNameInput'
import { TripNamePage } from './TripNamePage'

type Params = {
  startDate?: string | null
  endDate?: string | null
  numAdults?: number | null
  numChildren?: number | null
  location?: Place | null
}

/** Creates a trip from a name and the details of a search. */
export const CreateTrip: ScreenOf<Params | undefined> = ({ route: { params = {} } }) => {
  const { startDate = null, endDate = null, numAdults = null, numChildren = null, location = null } = params
  const createTripFromName = useCreateTripFromName()
  const [updateTrip] = useUpdateTripsMutation()
  const [name, setName] = useState('')
  const { run, isRunning } = useAction()
  const error = newTripNameError(name)

  const make = async () => {
    const id = await createTripFromName(name)
    if (!id) throw new Error()
    const setting = { AdultsCount: numAdults, ChildrenCount: numChildren }
    // If the update fails, the Trip Builder asks for these details, as it follows the trips on this list.
    await WenlowUserSettings.addTripToBuilderFlowList(id).catch(console.warn)
    await updateTrip({ id, location, startDate, endDate, setting })
  }

  return (
    <TripNamePage
      field={<TripNameInput error={name.trim() ? error : ''} name={name} setName={setName} />}
      footer={
        <ScreenFooter>
          <Button
            disabled={Boolean(error) || isRunning}
            loader={isRunning}
            onPress={() => void run(make, { onDone: goBack })}
            style={styles.button}
            text="Create"
          />
        </ScreenFooter>
      }
      isSending={isRunning}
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
