import type { CarLocationOption, CarQuoteSearch, CarSearchForm, CarSearchRequest } from '@/services/records/cars'
import type { CarDropOffType } from '@/services/store/carsSlice'
import { dayText } from '@/services/utils/dates'

/** The last search, used for missing values of the form. */
type Stored = CarSearchRequest

const YOUNGEST_REFUSED = 18
const OLDEST = 100

/** Parses the typed age: "" for none, undefined above the maximum. */
export const readAge = (text: string): number | '' | undefined => {
  const age = Number.parseInt(text, 10) || ''
  return age === '' || age <= OLDEST ? age : undefined
}

export const isTooYoung = (age: CarSearchForm['age']) => Boolean(age) && Number(age) <= YOUNGEST_REFUSED

const usedDates = ({ date }: CarSearchForm, stored: Stored) =>
  (date && date.from && date.to ? date : stored.date) || { from: '', to: '' }

const usedTimes = ({ time }: CarSearchForm, stored: Stored) => ({
  startTime: time.startTime || stored.time?.startTime || '',
  endTime: time.endTime || stored.time?.endTime || '',
})

// Type and ids are taken from the same location: a type of an earlier search would not match the form's ids.
const usedPickUp = (form: CarSearchForm, { location1 }: Stored) =>
  form.PickupLocationIds.length
    ? { text: form.pickUp, ids: form.PickupLocationIds, type: form.PickupLocationType ?? '' }
    : { text: location1?.Value ?? '', ids: location1?.Ids ?? [], type: location1?.Type ?? '' }

const usedDropOff = (form: CarSearchForm, { location2 }: Stored) =>
  form.DropoffLocationIds?.length
    ? { text: form.dropOff ?? '', ids: form.DropoffLocationIds, type: form.DropoffLocationType ?? '' }
    : { text: location2?.Value ?? '', ids: location2?.Ids ?? [], type: location2?.Type ?? '' }

const usedAge = (form: CarSearchForm, stored: Stored) => Number(form.age || stored.age || 0)

const emptyForm: CarSearchForm = {
  pickUp: '',
  PickupLocationIds: [],
  PickupLocationType: '',
  date: '',
  time: { startTime: '', endTime: '' },
  age: 0,
}

/** Fills missing values from the last search, so that the form shows what will be sent. */
export const filledCarForm = (type: CarDropOffType, stored: Stored, form = emptyForm): CarSearchForm => {
  const pickUp = usedPickUp(form, stored)
  const dropOff = usedDropOff(form, stored)
  const dates = usedDates(form, stored)
  return {
    pickUp: pickUp.text,
    PickupLocationIds: pickUp.ids,
    PickupLocationType: pickUp.type,
    ...(type === 'DifferentDropOff' && {
      dropOff: dropOff.text,
      DropoffLocationIds: dropOff.ids,
      DropoffLocationType: dropOff.type,
    }),
    date: dates.from ? dates : '',
    time: usedTimes(form, stored),
    age: usedAge(form, stored),
  }
}

export const isCarFormComplete = (form: CarSearchForm, type: CarDropOffType, stored: Stored, isAgeInRange: boolean) => {
  const { from, to } = usedDates(form, stored)
  const { startTime, endTime } = usedTimes(form, stored)
  const hasPlaces = usedPickUp(form, stored).text && (type === 'SameDropOff' || usedDropOff(form, stored).text)
  const isOldEnough = isAgeInRange || usedAge(form, stored) > YOUNGEST_REFUSED
  return Boolean(hasPlaces && from && to && startTime && endTime && isOldEnough)
}

export const carQuoteSearch = (
  form: CarSearchForm,
  type: CarDropOffType,
  stored: Stored,
  isAgeInRange: boolean,
): CarQuoteSearch => {
  const { from, to } = usedDates(form, stored)
  const { startTime, endTime } = usedTimes(form, stored)
  const pickUp = usedPickUp(form, stored)
  const dropOff = type === 'SameDropOff' ? pickUp : usedDropOff(form, stored)
  return {
    PickupDateTime: `${dayText(from)} ${startTime}`,
    PickupLocationIds: pickUp.ids,
    PickupLocationType: pickUp.type,
    DropoffDateTime: `${dayText(to)} ${endTime}`,
    DropoffLocationIds: dropOff.ids,
    DropoffLocationType: dropOff.type,
    ...(!isAgeInRange && { Age: usedAge(form, stored) }),
  }
}

/** The service expects no type for pick-ups of type "O". */
export const asPickUp = (option: CarLocationOption): CarLocationOption => ({
  ...option,
  Type: option.Type === 'O' ? null : option.Type,
})
