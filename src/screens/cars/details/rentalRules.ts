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

const UNKNOWN = 'Additional fees may apply locally. Fees will be advised at time of confirmation.'

type Rules = Partial<CarPreReservation['quoteDetails']>
type Charge = Pick<CarFeeRule, 'Currency' | 'Amount' | 'TaxInclusive' | 'PaidLocally'>

const ruleOf = (rules: CarFeeRule[] = [], wanted: string) => rules.find(({ Code }) => Code === wanted)
const wordsOf = (rule: CarFeeRule | undefined) => rule?.Restrictions[0]?.Text
const joined = (parts: (string | undefined | false)[]) => parts.filter(Boolean).join(', ')
const money = ({ Currency = '', Amount }: Charge) => `${Currency} ${Amount}`

const howPaid = ({ TaxInclusive, PaidLocally }: Charge) => [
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
    `Drivers${age && ` age ${age}`} are required to pay ${money(fee)}`,
    (FREQUENCIES[Frequency] ?? Frequency).toLowerCase(),
    ...howPaid(fee),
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
    wordsOf(rule) ??
    joined([
      rule && Number(rule.Amount) ? money(rule) : 'Included in rates',
      FREQUENCIES[rule?.Frequency ?? ''],
      ...howPaid(rule ?? {}),
    ])
  )
}

const depositText = (policies: CarFeeRule[] | undefined) => {
  const fee = ruleOf(policies, code.deposit)?.AdditionalFees[0]
  return fee?.Amount ? `${money(fee)} will be blocked on the client's credit card at the time of pickup.` : UNKNOWN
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
  const words = (wanted: string) => wordsOf(ruleOf(Fees, wanted))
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
    fromResponse('I.O.W - How to obtain fee', 'I.O.W Fee: ', words(code.oneWayAbroad) || UNKNOWN),
    { heading: 'I.O.W - Availability', label: 'I.O.W Fee: ', text: UNKNOWN },
    fromResponse('I.O.W - Minimum days required', 'Minimum days required: ', words(code.daysAbroad) ?? ''),
    fromResponse('D.O.W - Fees', 'D.O.W - Fees: ', words(code.oneWayWithinCountry) || UNKNOWN),
    { heading: 'D.O.W - Islands', label: 'Domestic One Ways: ', text: UNKNOWN },
    fromResponse('D.O.W - Minimum days required', 'Minimum days required: ', words(code.daysWithinCountry) ?? ''),
  ]
}
