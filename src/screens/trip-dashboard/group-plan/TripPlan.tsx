import documentLike from '@assets/marks/document-like.png'
import { Image } from 'expo-image'
import { type RefObject, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { useRefresh } from '@/platform/useRefresh'
import { useDeleteTripPlanMutation, useGetTripPlannerQuery } from '@/services/api/tripsApi'
import type { TripBooking, TripPlanItem } from '@/services/records/trips'
import { useFirstVisit } from '@/services/storage/useFirstVisit'
import { removeItemFromLocalGroupPlan } from '@/services/store/localMarks'
import { showNotSaved } from '@/services/utils/failure'
import { offerOf } from '@/services/utils/offers'
import { Button, Text } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { normalize } from '@/ui/theme'
import { SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

import { Waiting } from '../shared/Waiting'
import { PlanCheckoutSheet } from './PlanCheckoutSheet'
import { PlanHeader } from './PlanHeader'
import { PlanItem } from './PlanItem'
import { inCheckoutOrder, listedFlights, ofKind } from './planSelection'
import { useIncrementalCount } from './useIncrementalCount'
import { usePlanCheckout } from './usePlanCheckout'

type Props = {
  tripId: string
  canExplain: boolean
  IsOwner?: boolean
  myBookings?: TripBooking[]
  tripPlanModalRef: RefObject<SheetRef | null>
  refetchWishlist?: () => void
}

export const TripPlan = ({
  tripId,
  canExplain,
  IsOwner = false,
  myBookings = [],
  tripPlanModalRef,
  refetchWishlist,
}: Props) => {
  const { currentData, isFetching, refetch } = useGetTripPlannerQuery(tripId)
  const plan = currentData ?? []
  useRefresh(refetch)
  useFirstVisit(canExplain ? 'hasSeenTripPlanModal_' : undefined, () => tripPlanModalRef.current?.present())
  const checkout = usePlanCheckout(plan)
  const renderedCount = useIncrementalCount(plan.length)
  const [deleteTripPlan] = useDeleteTripPlanMutation()
  const { save } = useSave()
  const [leaving, setLeaving] = useState<string[]>([])
  const removeSheet = useRef<SheetRef>(null)
  const [itemToRemove, setItemToRemove] = useState('')

  const isItemPurchased = (entityId: string) => myBookings.some(({ EntityId }) => EntityId === entityId)

  const remove = async () => {
    const item = plan.find(({ Id }) => Id === itemToRemove)
    removeSheet.current?.close()
    setLeaving(before => [...before, itemToRemove])
    const isRemoved = await save(() => deleteTripPlan(itemToRemove).unwrap(), { onFailure: showNotSaved })
    setLeaving(before => before.filter(id => id !== itemToRemove))
    if (!isRemoved) return
    if (item) removeItemFromLocalGroupPlan(item.EntityId)
    refetchWishlist?.()
    showRemoved(item ? offerOf(item).kind : 'Item')
  }

  if (isFetching && !currentData) return <Waiting />
  if (plan.length === 0) return null

  const rendered = inCheckoutOrder(plan).slice(0, renderedCount)
  const sections: [title: string, items: TripPlanItem[]][] = [
    ['Flights', listedFlights(plan).length ? ofKind(rendered, 'flight') : []],
    ['Stays', ofKind(rendered, 'stays')],
    ['Activities', ofKind(rendered, 'activity')],
    ['Rental Cars', ofKind(rendered, 'car')],
  ]

  return (
    <View style={styles.plan}>
      <PlanHeader
        isPlanner={IsOwner}
        onBookAll={checkout.bookAll}
        onReadMore={() => tripPlanModalRef.current?.present()}
        tripId={tripId}
      />
      {sections.map(([title, items]) =>
        items.length ? (
          <View key={title} style={styles.section}>
            <Text h4 role="heading" style={styles.title}>
              {title}
            </Text>
            {items.map(item => (
              <PlanItem
                key={item.Id}
                isLeaving={leaving.includes(item.Id)}
                isPlanner={IsOwner}
                item={item}
                onBookNow={() => checkout.onBookNow(item.Id)}
                onMore={() => {
                  setItemToRemove(item.Id)
                  removeSheet.current?.present()
                }}
                onPress={() => checkout.handleTripPlanItemClick(item.Id)}
                purchased={isItemPurchased(item.EntityId)}
              />
            ))}
          </View>
        ) : null,
      )}
      <PlanCheckoutSheet checkout={checkout} isItemPurchased={isItemPurchased} plan={plan} />
      <BottomSheetModal accessibilityLabel="Remove from plan" ref={removeSheet} snapPoints={[normalize(150)]}>
        <View style={styles.remove}>
          <Button fullWidth onPress={() => void remove()} text="Remove from plan" type="secondary" />
        </View>
      </BottomSheetModal>
    </View>
  )
}

const showRemoved = (type: string) =>
  showToast({
    visibilityTime: 5000,
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      leftIcon: () => <Image source={documentLike} style={styles.mark} />,
      messageComponent: () => (
        <>
          <Text style={styles.title}>{type}</Text> removed from <Text style={styles.title}>Group Plan</Text>
        </>
      ),
    },
  })

const styles = StyleSheet.create({
  plan: { gap: normalize(24) },
  section: { gap: normalize(16) },
  title: { fontWeight: '700' },
  remove: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  mark: { height: 20, width: 20 },
})
