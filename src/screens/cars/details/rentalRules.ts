import type { CarFeeRule, CarPreReservation } from '@/services/records/cars'
import { FREQUENCIES } from '@/services/utils/constants'

/** Rule codes of the cars service. */
const code = {
  youngDriver: '199',
  daysWithinCountry: '205',
  oneWayWithinCountry: '207',
  daysAbroad: '241',
  oneWayAbroad: '243',
  additionalDriver: '247',
  deposit: '261',
}

const DEFAULT_TEXT = 'Additional fees may apply locally. Fees will be advised at time of confirmation.'

type Rules = Partial<CarPreReservation['quoteDetails']>
type Charge = Pick<CarFeeRule, 'Currency' | 'Amount' | 'TaxInclusive' | 'PaidLocally'>

const ruleOf = (rules: CarFeeRule[] = [], ruleCode: string) => rules.find(({ Code }) => Code === ruleCode)
const restrictionText = (rule: CarFeeRule | undefined) => rule?.Restrictions[0]?.Text
const joined = (parts: (string | undefined | false)[]) => parts.filter(Boolean).join(', ')
const amountText = ({ Currency = '', Amount }: Charge) => `${Currency} ${Amount}`

const paymentNotes = ({ TaxInclusive, PaidLocally }: Charge) => [
  TaxInclusive === 'Y' && 'VAT included',
  PaidLocally === 'Y' && 'paid locally',
]

const surchargeOf = ({ AdditionalFees, Restrictions }: CarFeeRule) => {
  const [fee] = AdditionalFees
  if (!fee || !Number(fee.Amount)) return []
  const ages = Restrictions.filter(({ Type }) => Type === 'Age').slice(0, 2)
  const from = ages.find(({ Min }) => Min)?.Min
  const to = ages.find(({ Max }) => Max)?.Max
  const age = [from, to].filter(Boolean).join(' - ')
  const { Frequency = '' } = fee
  return joined([
    `Drivers${age && ` age ${age}`} are required to pay ${amountText(fee)}`,
    (FREQUENCIES[Frequency] ?? Frequency).toLowerCase(),
    ...paymentNotes(fee),
  ])
}

/** "Drivers age 21 - 24 are required to pay USD 25, per day, VAT included, paid locally" */
export const getYoungDriverSurcharge = (rules: CarFeeRule[] = []) =>
  rules
    .filter(({ Code }) => Code === code.youngDriver)
    .flatMap(surchargeOf)
    .join('. ')

const additionalDriverText = (rules: CarFeeRule[] | undefined) => {
  const rule = ruleOf(rules, code.additionalDriver)
  return (
    restrictionText(rule) ??
    joined([
      rule && Number(rule.Amount) ? amountText(rule) : 'Included in rates',
      FREQUENCIES[rule?.Frequency ?? ''],
      ...paymentNotes(rule ?? {}),
    ])
  )
}

const depositText = (policies: CarFeeRule[] | undefined) => {
  const fee = ruleOf(policies, code.deposit)?.AdditionalFees[0]
  return fee?.Amount
    ? `${amountText(fee)} will be blocked on the client's credit card at the time of pickup.`
    : DEFAULT_TEXT
}

export type RuleSection = {
  heading: string
  label: string
  text: string
  /** Comes from the response, so it is unknown after a failed request. */
  isFromResponse?: boolean
}

export const ruleSections = (MinAge: number | undefined, { Fees, Policies }: Rules): RuleSection[] => {
  const fromResponse = (heading: string, label: string, text: string) => ({
    heading,
    label,
    text,
    isFromResponse: true,
  })
  const textOf = (ruleCode: string) => restrictionText(ruleOf(Fees, ruleCode))
  return [
    { heading: 'Minimum age', label: 'Minimum Age: ', text: String(MinAge ?? 0) },
    fromResponse('Young Driver Surcharge', 'Young Driver Surcharge: ', getYoungDriverSurcharge(Fees)),
    { heading: 'Cash Rental Policy Locally', label: 'Cash Rentals: ', text: 'Not allowed' },
    { heading: 'Debit Cards', label: 'Debit Cards: ', text: 'Not permitted' },
    fromResponse('Mandatory Deposit Information', 'Credit Card Block: ', depositText(Policies)),
    {
      heading: 'Credit Cards Accepted Locally',
      label: 'Credit Cards Accepted Locally: ',
      text: 'American Express, Visa, Mastercard.',
    },
    fromResponse('Additional Driver Fee', 'Additional Driver Fee: ', additionalDriverText(Fees)),
    fromResponse('I.O.W - How to obtain fee', 'I.O.W Fee: ', textOf(code.oneWayAbroad) || DEFAULT_TEXT),
    { heading: 'I.O.W - Availability', label: 'I.O.W Fee: ', text: DEFAULT_TEXT },
    fromResponse('I.O.W - Minimum days required', 'Minimum days required: ', textOf(code.daysAbroad) ?? ''),
    fromResponse('D.O.W - Fees', 'D.O.W - Fees: ', textOf(code.oneWayWithinCountry) || DEFAULT_TEXT),
    { heading: 'D.O.W - Islands', label: 'Domestic One Ways: ', text: DEFAULT_TEXT },
    fromResponse('D.O.W - Minimum days required', 'Minimum days required: ', textOf(code.daysWithinCountry) ?? ''),
  ]
}
