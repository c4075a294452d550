import { PriceFooter } from '@/screens/booking'
import { useAppSelector } from '@/services/store/hooks'
import { formatToDollar } from '@/services/utils/prices'
import { Button } from '@/ui'

import { totalPrice } from './party'

export const TourOptionsFooter = ({ onNext }: { onNext: (totalPrice: number) => void }) => {
  const total = useAppSelector(({ activities }) => totalPrice(activities.travelers, activities.priceSummary))
  return (
    <PriceFooter above="From" price={formatToDollar(total)}>
      <Button disabled={total === 0} fullWidth onPress={() => onNext(total)} text="Next" />
    </PriceFooter>
  )
}
