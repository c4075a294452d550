import { openScreen } from '@/platform/navigation'
import { PriceFooter } from '@/screens/booking'
import { useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Button } from '@/ui'

import { totalPrice } from './party'
import type { TourParams } from './TourOptions'

/** What the party pays, and the way to its tickets. */
export const TourOptionsFooter = (params: TourParams) => {
  const total = useAppSelector(({ activities }) => totalPrice(activities.travelers, activities.priceSummary))
  return (
    <PriceFooter above="From" price={formatToDollar(total)}>
      <Button
        disabled={total === 0}
        fullWidth
        onPress={() =>
          openScreen('ExploreStack', { screen: 'ActivityTicketTypeSelector', params: { ...params, totalPrice: total } })
        }
        text="Next"
      />
    </PriceFooter>
  )
}
