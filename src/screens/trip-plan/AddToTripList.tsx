import { useRef } from 'react'

import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useCreateTripListMutation, useSoftDeleteTriplistMutation } from '@/services/api/tripsApi'
import type { HotelSearchRequest } from '@/services/records/hotels'
import { PlanTab, type ToTripListParams } from '@/services/records/routes'
import type { StayEntity } from '@/services/records/trips'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { addItemToLocalWishlist, removeItemFromLocalWishlist } from '@/services/store/localMarks'
import { releaseFromWishlists } from '@/services/store/staysSlice'
import { formatFromAndToDateInShort } from '@/services/utils/dates'
import { counted } from '@/services/utils/texts'
import { getTotalTravellersForStays } from '@/services/utils/travellers'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

import { OfferSummary } from './OfferSummary'
import { SaveHeader } from './SaveHeader'
import { SaveToTripsPage } from './SaveToTripsPage'
import { listOf, savedPrefix, showSavedToast } from './showSavedToast'
import { TripWishlistInfoSheet } from './TripWishlistInfoSheet'
import { openTripPlan, useSaveToTrips } from './useSaveToTrips'

/** "Mar 3 - 7 • 2 travelers" */
const searchText = ({ CheckInDate, CheckOutDate, Rooms }: HotelSearchRequest) => {
  const travelers = getTotalTravellersForStays(Rooms)
  const dates = formatFromAndToDateInShort(CheckInDate, CheckOutDate)
  return [dates, travelers && counted(travelers, 'traveler')].filter(Boolean).join(' • ')
}

export const AddToTripList: ScreenOf<ToTripListParams> = ({ route: { params } }) => {
  const { entityId, searchRequest } = params
  const dispatch = useAppDispatch()
  const entity = useAppSelector(({ trips }) => trips.entity) as StayEntity
  const [createTripList] = useCreateTripListMutation()
  const [softDeleteTriplist] = useSoftDeleteTriplistMutation()
  const info = useRef<SheetRef>(null)
  useFirstVisit('tripListMessageSeen', () => info.current?.present())
  const id = String(entityId)

  const page = useSaveToTrips({
    params,
    screen: 'AddToTripList',
    entityType: 'stays',
    linksOf: ({ tripList }) => tripList.map(({ tripId, tripListId }) => ({ tripId, id: tripListId })),
    add: tripId =>
      createTripList({
        tripId,
        entityId: id,
        entityJson: { ...entity, searchRequest: searchRequest ?? undefined },
        availability: true,
        entityType: 'stays',
      }).unwrap(),
    remove: tripListId => softDeleteTriplist(tripListId).unwrap(),
    mark: isHeld => {
      if (isHeld) return addItemToLocalWishlist(id)
      removeItemFromLocalWishlist(id)
      dispatch(releaseFromWishlists(id))
    },
    showOutcome: ({ isAdded, names, tripId }) =>
      showSavedToast({
        isAdded,
        message: (
          <>
            {savedPrefix(isAdded)}
            <Text style={{ fontWeight: '700' }}>{`${listOf(names)} Wishlist`}</Text>
          </>
        ),
        mark: () => (
          <Icon
            color={colorPalette.error[900]}
            name={isAdded ? 'HeartFilled' : 'HeartDefault'}
            size={isAdded ? 18 : 20}
          />
        ),
        onView: () => openTripPlan(tripId, PlanTab.Wishlist),
      }),
    result: { wishlistAdded: true },
  })

  return (
    <>
      <SaveToTripsPage
        {...page}
        header={<SaveHeader subtitle={searchText(searchRequest ?? {})} title="Save To Trip Wishlist" />}
        offer={<OfferSummary entityType="stays" nameLines={2} offer={entity} searchRequest={searchRequest} />}
      />
      <TripWishlistInfoSheet ref={info} />
    </>
  )
}
