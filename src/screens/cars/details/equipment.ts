import type { CarEquipment, SelectedEquipment } from '@/services/records/cars'
import { FREQUENCIES } from '@/services/utils/constants'

/** Count of each extra, by its code. */
export type Counts = Record<string, number>

export const MAX_OF_EACH = 5

/** `Amount` may be a text such as "On request". */
export const isPriced = ({ Amount }: CarEquipment) => Boolean(Amount) && Number(Amount) !== 0

/** Leaves out extras without a code or name; an extra without an amount takes its first additional fee. */
export const offeredEquipment = (equipments: CarEquipment[] = []) =>
  equipments
    .filter(({ Code, Descr }) => Code && Descr)
    .map((extra): CarEquipment => {
      const [fee] = extra.AdditionalFees
      return extra.Amount || !fee ? extra : { ...extra, ...fee }
    })

const frequencyText = (frequency = '') => FREQUENCIES[frequency] ?? frequency

/** Charging frequency, such as "Per day". */
export const frequencyOf = ({ Name }: SelectedEquipment, equipments: CarEquipment[] | undefined) =>
  frequencyText(offeredEquipment(equipments).find(({ Descr }) => Descr === Name)?.Frequency)

/** "USD 12.50, Per day, VAT included, paid locally. Subject to availability." */
export const descriptionOf = ({
  Currency = '',
  Amount = '',
  Frequency,
  TaxInclusive,
  PaidLocally,
  Restrictions,
}: CarEquipment) => {
  const parts = [
    `${Currency} ${Amount}`.trim(),
    frequencyText(Frequency),
    TaxInclusive === 'Y' ? 'VAT included' : '',
    PaidLocally === 'Y' ? 'paid locally' : '',
  ]
  const text = parts.filter(part => part.trim()).join(', ')
  const note = Restrictions[0]?.Text
  return [text && `${text}.`, note && `${note}.`].filter(Boolean).join(' ')
}

export const countsOf = (chosen: SelectedEquipment[], offered: CarEquipment[]): Counts =>
  Object.fromEntries(
    chosen.flatMap(({ Name, Qty }) => {
      const extra = offered.find(({ Descr }) => Descr === Name)
      return extra ? [[extra.Code, Qty || 0]] : []
    }),
  )

export const isSameChoice = (one: Counts, other: Counts) =>
  Object.keys({ ...one, ...other }).every(code => (one[code] ?? 0) === (other[code] ?? 0))

export const chosenEquipment = (counts: Counts, offered: CarEquipment[]): SelectedEquipment[] =>
  Object.entries(counts).flatMap(([code, Qty]) => {
    const extra = offered.find(({ Code }) => Code === code)
    if (!extra || Qty <= 0) return []
    const Amount = Number(extra.Amount) || 0
    return { Name: extra.Descr, Qty, Amount, Total: Amount > 0 ? Qty * Amount : 0, Currency: extra.Currency ?? '' }
  })
