import { formatAmount } from '@/services/utils/prices'
import { capitalize } from '@/services/utils/texts'

import { frequencyOf } from '../details/equipment'
import type { Rental } from '../rentalCosts'
import { AmountRow, type AmountRowProps } from './AmountRow'

type Props = Pick<AmountRowProps, 'variant'> & {
  rental: Rental
  /** Appended to each label. */
  suffix?: string
}

/** `Total` covers one charging period, so the frequency is shown with it. */
export const ExtraRows = ({ rental, suffix = '', variant }: Props) =>
  rental.selectedEquipments?.map(extra => {
    const { Name, Qty, Total, Currency } = extra
    const isCharged = Total > 0
    return (
      <AmountRow
        amount={isCharged ? formatAmount(Total, Currency) : undefined}
        key={Name}
        label={`${capitalize(Name)} x ${Qty}${suffix}`}
        variant={variant}
        note={isCharged ? frequencyOf(extra, rental.Equipments) : undefined}
      />
    )
  })
