import {
  GroupPayTypeOption,
  GroupTypeOption,
  type SelectedTrip,
  TravelOption,
  type TripSetting,
  type TripTheme,
} from '@/services/records/trips'
import { formatCalendarDate } from '@/services/utils/dates'
import { themeDisplayName } from '@/services/utils/themeDisplayName'
import { getHotelsGuestsInfo } from '@/services/utils/travellers'

const NOT_SPECIFIED = 'Not specified'

const groupSizes: Partial<Record<GroupTypeOption, string>> = {
  [GroupTypeOption.JustMyself]: 'Myself',
  [GroupTypeOption.Two]: '2-9 Small sized group',
  [GroupTypeOption.Ten]: '10 and more Medium to larger sized group',
}

const payments = {
  [GroupPayTypeOption.SplitBill]: 'Everyone pays on their own',
  [GroupPayTypeOption.NoSplitBill]: 'I am paying for everyone',
}

const budgets = { 1: 'Super Saver', 2: 'Comfortable', 3: 'Luxury' }

const travelNames: Partial<Record<TravelOption, string>> = {
  [TravelOption.Stay]: 'Stay',
  [TravelOption.Flight]: 'Flight',
  [TravelOption.Activity]: 'Activity',
  [TravelOption.CarRental]: 'Car Rental',
}

type Setting = Partial<TripSetting>

export const groupSizeText = ({ GroupType }: Setting) => (GroupType && groupSizes[GroupType]) || NOT_SPECIFIED

export const paymentText = ({ GroupPayType }: Setting) => (GroupPayType && payments[GroupPayType]) || NOT_SPECIFIED

export const budgetText = ({ BudgetType }: Setting) => (BudgetType && budgets[BudgetType]) || NOT_SPECIFIED

/** "Flight, Car Rental"; empty without a named option. */
export const travelOptionsText = ({ TravelOptions }: Pick<Setting, 'TravelOptions'>) =>
  (TravelOptions ?? []).flatMap(option => travelNames[option] ?? []).join(', ')

/** "2 Adults 1 Child" */
export const partyText = ({ AdultsCount, ChildrenCount }: Pick<Setting, 'AdultsCount' | 'ChildrenCount'>) =>
  getHotelsGuestsInfo(AdultsCount ?? 0, ChildrenCount ?? 0, ' ')

export const themeText = (themeId: number | null | undefined, themes: TripTheme[] | undefined) => {
  const name = themes?.find(({ ThemeId }) => ThemeId === String(themeId))?.Name
  return name ? themeDisplayName(name) : NOT_SPECIFIED
}

const day = (date: string) => formatCalendarDate(date, 'MM/dd/yyyy')

/** "03/05/2027-03/09/2027"; empty unless both days are set. */
export const datesText = ({ startDate, endDate }: SelectedTrip) =>
  startDate && endDate ? `${day(startDate)}-${day(endDate)}` : ''

export const orNotSpecified = (text: string) => text || NOT_SPECIFIED
