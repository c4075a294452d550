import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'

import { PlaceMap } from '@/platform/map'
import type { SheetRef } from '@/platform/sheet'
import { PlacesSearchSheet, PlaceType } from '@/screens/explore'
import { Input } from '@/ui'
import { normalize } from '@/ui/theme'

import { EditFrame } from './EditFrame'
import { useTripEdit } from './useTripEdit'

export const EditTripLocation = () => {
  const { trip, isSaving, saveTrip } = useTripEdit()
  const sheet = useRef<SheetRef>(null)
  const [place, setPlace] = useState(trip.location ?? null)
  const address = place?.formatted_address
  const point = place?.geometry?.location

  return (
    <EditFrame
      canSave={Boolean(address) && address !== trip.location?.formatted_address}
      isSaving={isSaving}
      onSave={() => void saveTrip({ location: place })}
      question="Where are you going?"
      title="Where are you going"
    >
      <Input
        editable={false}
        icon="Explore"
        onInputPress={() => sheet.current?.present()}
        placeholder="Enter destination or event address"
        value={address ?? ''}
      />
      {point ? <PlaceMap latitude={point.lat} longitude={point.lng} style={styles.map} title={place?.name} /> : null}
      <PlacesSearchSheet
        ref={sheet}
        setDestinationValue={picked => {
          setPlace(picked)
          sheet.current?.dismiss()
        }}
        snapPoints={['94%']}
        type={PlaceType.TRIPS}
      />
    </EditFrame>
  )
}

const styles = StyleSheet.create({ map: { borderRadius: normalize(15), height: normalize(150) } })
