import documentLike from '@assets/marks/document-like.png'
import tripplanAdded from '@assets/marks/tripplan-added.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { StyleSheet } from 'react-native'

import type { ScreenOf } from '@/platform/screenOf'
import type { SheetRef } from '@/platform/sheet'
import { useCreateTripPlanMutation, useDeleteTripPlanMutation } from '@/services/api/tripsApi'
import { PlanTab, type ToTripPlanParams } from '@/services/records/routes'
import type { TripEntity } from '@/services/records/trips'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { addItemToLocalGroupPlan, removeItemFromLocalGroupPlan } from '@/services/store/localMarks'
import { releaseFromGroupPlans } from '@/services/store/staysSlice'
import { updateTripPlan } from '@/services/store/tripPlanSlice'
import { Text } from '@/ui'

import { GroupPlanInfoSheet } from './GroupPlanInfoSheet'
import { OfferSummary } from './OfferSummary'
import { SaveHeader } from './SaveHeader'
import { SaveToTripsPage } from './SaveToTripsPage'
import { listOf, savedPrefix, showSavedToast } from './showSavedToast'
import { openTripPlan, useSaveToTrips } from './useSaveToTrips'

export const AddToTripPlan: ScreenOf<ToTripPlanParams> = ({ route: { params } }) => {
  const { entityId, searchRequest, description, notificationPosition } = params
  const entityType = params.entityType ?? 'stays'
  const dispatch = useAppDispatch()
  const entity = useAppSelector(({ trips }) => trips.entity) as TripEntity
  const [createTripPlan] = useCreateTripPlanMutation()
  const [deleteTripPlan] = useDeleteTripPlanMutation()
  const info = useRef<SheetRef>(null)
  useFirstVisit('tripPlanMessageSeen', () => info.current?.present())
  const id = String(entityId)

  const page = useSaveToTrips({
    params,
    screen: 'AddToTripPlan',
    entityType,
    linksOf: ({ tripPlanner }) => tripPlanner.map(({ tripId, tripPlannerId }) => ({ tripId, id: tripPlannerId })),
    add: tripId =>
      createTripPlan({ tripId, body: { entityId: id, entityInfo: entity, availability: true, entityType } }).unwrap(),
    remove: tripPlannerId => deleteTripPlan(tripPlannerId).unwrap(),
    mark: isHeld => {
      if (isHeld) return addItemToLocalGroupPlan(id)
      removeItemFromLocalGroupPlan(id)
      dispatch(releaseFromGroupPlans(id))
    },
    showOutcome: ({ isAdded, names, tripId }) =>
      showSavedToast({
        isAdded,
        message: (
          <>
            <Text style={isAdded ? styles.bold : styles.names}>{savedPrefix(isAdded)}</Text>
            {!isAdded && names.length === 1 ? (
              <Text body_2 style={styles.bold}>
                {`${names[0]} Group Plan`}
              </Text>
            ) : (
              <Text body_2 style={styles.names}>
                {listOf(names)}
              </Text>
            )}
          </>
        ),
        mark: () => <Image source={isAdded ? tripplanAdded : documentLike} style={styles.mark} />,
        onView: () => openTripPlan(tripId, PlanTab.GroupPlan),
        position: notificationPosition,
      }),
    result: { tripPlanAdded: true },
    beforeLeaving: addedTripsNames => {
      // A flight returns to its review, so the results further down read the outcome from the store.
      if (entityType === 'flight') dispatch(updateTripPlan({ tripPlanAdded: true, addedTripsNames }))
    },
  })

  return (
    <>
      <SaveToTripsPage
        {...page}
        header={<SaveHeader subtitle={description} title="Save To Group Plan" />}
        offer={<OfferSummary entityType={entityType} offer={entity} searchRequest={searchRequest} />}
      />
      <GroupPlanInfoSheet ref={info} />
    </>
  )
}

const styles = StyleSheet.create({
  names: { fontWeight: '500' },
  bold: { fontWeight: '700' },
  mark: { height: 20, width: 20 },
})
