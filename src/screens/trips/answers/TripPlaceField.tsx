import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import { PlaceMap } from '@/platform/placeMap'
import type { SheetRef } from '@/platform/sheet'
import { type PickedPlace, PlaceType } from '@/services/records/places'
import { Input } from '@/ui'
import { afterChoice } from '@/ui/places/afterChoice'
import { PlacesSearchSheet } from '@/ui/places/PlacesSearchSheet'
import { normalize } from '@/ui/theme'

import { ThemeDestinationSheet } from './ThemeDestinationSheet'

type Props = {
  place: PickedPlace | null
  address?: string
  /** Suggests this theme's destinations. */
  themeId?: number | null
  onPick: (place: PickedPlace) => void
}

/** Destination field with a map and a place sheet. */
export const TripPlaceField = ({ place, address = '', themeId, onPick }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const point = place?.geometry?.location

  const pick = (picked: PickedPlace) => {
    onPick(picked)
    afterChoice(() => sheet.current?.dismiss())
  }

  return (
    <>
      <Input
        editable={false}
        icon="Explore"
        onInputPress={() => sheet.current?.present()}
        placeholder="Enter destination or event address"
        value={address}
      />
      {point ? <PlaceMap latitude={point.lat} longitude={point.lng} style={styles.map} title={place.name} /> : null}
      {themeId ? (
        <ThemeDestinationSheet onPick={pick} ref={sheet} snapPoints={['94%']} themeId={themeId} />
      ) : (
        <PlacesSearchSheet ref={sheet} setDestinationValue={pick} snapPoints={['94%']} type={PlaceType.TRIPS} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  map: { borderRadius: normalize(15), height: normalize(150), overflow: 'hidden' },
})
