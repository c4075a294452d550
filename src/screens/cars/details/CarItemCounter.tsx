import type { CarEquipment } from '@/services/records/cars'
import { ItemCounter } from '@/ui/progress/ItemCounter'

import { descriptionOf, isPriced, MOST_OF_EACH } from './equipment'

type Props = { extra: CarEquipment; count: number; onChange: (count: number) => void }

/** Counts how many of an extra are taken. One without a price can't be. */
export const CarItemCounter = ({ extra, count, onChange }: Props) => (
  <ItemCounter
    count={count}
    isDisabled={!isPriced(extra)}
    max={MOST_OF_EACH}
    onPressMinus={() => onChange(count - 1)}
    onPressPlus={() => onChange(count + 1)}
    subTitle={descriptionOf(extra)}
    title={extra.Descr}
  />
)
