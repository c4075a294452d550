/*
 * Shows the plan in a bottom sheet where items are selected and taken to checkout together. The
 * selection, its handlers and the sheet's ref all come from the checkout prop, so this component
 * just derives the sections, the total and the state of "Book all" from it. A press on a row
 * changes the selection there, and the new props update the rows, the price and the count on the
 * button.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { SheetScrollView } from '@/platform/sheet'
import type { TripPlanItem } from '@/services/records/trips'
import { formatToDollar } from '@/services/utils/prices'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { BottomSheetModal } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { AllTripsItem } from './AllTripsItem'
import { PriceNote } from './PriceNote'
import { estimatedTotal, listedFlights, ofKind } from './planSelection'
import type { PlanCheckout } from './usePlanCheckout'

/**
 * Purchases are looked up by EntityId, whereas the selection and the row keys use Id. The two
 * aren't interchangeable.
 */
type Props = { plan: TripPlanItem[]; checkout: PlanCheckout; isItemPurchased: (entityId: string) => boolean }

export const PlanCheckoutSheet = ({ plan, checkout, isItemPurchased }: Props) => {
  const { bottom } = useSafeAreaInsets()
  // Two forms of one selection: selected is a list, used for the count and the total, and
  // selectedTripsIds is a lookup by id, used by the rows.
  const { sheet, selected, selectedTripsIds, handleTripsSelect } = checkout
  // Comparing the lengths is enough as long as selected holds items of this plan, each once. With
  // 4 of 5 items selected the box is unchecked and a press selects all; with 5 of 5 a press clears
  // them.
  const isAll = selected.length === plan.length
  // Sets the order on the sheet. The titles are also the React keys, so they must differ, and a
  // section without items is left out together with its heading. Flights go through listedFlights
  // rather than ofKind, so their rows follow that function's rules.
  const sections: [title: string, items: TripPlanItem[]][] = [
    ['FLIGHTS', listedFlights(plan)],
    ['STAYS', ofKind(plan, 'stays')],
    ['ACTIVITIES', ofKind(plan, 'activity')],
    ['CAR RENTALS', ofKind(plan, 'car')],
  ]

  // The foot sits outside the scroll view, so that the total and the button stay in sight however
  // long the plan is. The button is disabled while nothing is selected, so the checkout isn't
  // continued with an empty selection.
  return (
    <BottomSheetModal accessibilityLabel="Select items to checkout" ref={sheet} snapPoints={['94%']} withCloseButton>
      <SheetScrollView contentContainerStyle={styles.content}>
        <Text h5 role="heading" style={styles.title}>
          Select items to checkout
        </Text>
        <Text body_1>Select the items you want, and purchase them together.</Text>
        <PriceNote />
        <Pressable
          aria-checked={isAll}
          onPress={isAll ? checkout.handleUnCheckAllTrips : checkout.handleCheckAllTrips}
          role="checkbox"
          style={styles.all}
        >
          <Text h6 style={styles.bold}>
            Book all
          </Text>
          <Icon
            color={isAll ? colorPalette.cyan[900] : colorPalette.black[400]}
            name={isAll ? 'CheckboxChecked' : 'Checkbox'}
            size={24}
          />
        </Pressable>
        {sections.map(([title, items]) =>
          items.length ? (
            <View key={title} style={styles.section}>
              <Text body_2 role="heading" style={styles.heading}>
                {title}
              </Text>
              {items.map(item => (
                <AllTripsItem
                  key={item.Id}
                  handleTripsSelect={handleTripsSelect}
                  item={item}
                  purchased={isItemPurchased(item.EntityId)}
                  selectedTripsIds={selectedTripsIds}
                />
              ))}
            </View>
          ) : null,
        )}
      </SheetScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + normalize(12) }]}>
        <View style={styles.total}>
          <View style={styles.price}>
            <Text h4 style={styles.bold}>
              {formatToDollar(estimatedTotal(selected))}
            </Text>
            <Text body_2>Total estimated price*</Text>
          </View>
          <Button
            disabled={selected.length === 0}
            onPress={checkout.handleTripPlanCheckoutContinue}
            style={styles.button}
            text={`Continue (${selected.length})`}
          />
        </View>
        <Text body_3 style={styles.small}>
          *Total price is subject to change based on your final selections, quantity and availability of items.
        </Text>
      </View>
    </BottomSheetModal>
  )
}

/**
 * The horizontal padding of "Book all" repeats the row padding in AllTripsItem, normalize(10);
 * change them together, or the checkboxes no longer line up.
 */
const styles = StyleSheet.create({
  content: { gap: normalize(14), paddingBottom: normalize(24), paddingHorizontal: normalize(16) },
  // Leaves room for the close button.
  title: { fontWeight: '700', paddingRight: normalize(30) },
  bold: { fontWeight: '700' },
  all: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    // Aligns with the rows' checkboxes.
    paddingHorizontal: normalize(10),
  },
  section: { gap: normalize(4) },
  heading: { color: colorPalette.orange[900], fontWeight: '700' },
  foot: {
    backgroundColor: colorPalette.white,
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    gap: normalize(4),
    paddingHorizontal: normalize(16),
    paddingTop: normalize(10),
  },
  total: { alignItems: 'center', flexDirection: 'row', gap: normalize(12) },
  price: { flex: 1 },
  button: { alignSelf: 'center' },
  small: { color: colorPalette.black[500] },
})
