import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

import type {
  ActivityAgeBand,
  ActivityDestination,
  ActivityProduct,
  ActivityQuestionAnswer,
  ActivitySearchRequest,
  ActivitySearchResult,
  ActivityTraveler,
  ActivityTravelerCount,
  ActivityTravelerCounts,
} from '@/services/records/activities'
import type { PickedPlace } from '@/services/records/places'
import type { ActivityEntity } from '@/services/records/trips'
import { ActivityAgeBandMapping } from '@/services/utils/constants'
import { dayText, isPastDay } from '@/services/utils/dates'
import { toggled } from '@/services/utils/toggled'

import { dayBegun } from './dayBegun'

interface ActivityFilters {
  isFiltering: boolean
  /** [lowest, highest], or empty. */
  pricing: number[]
  /** Ids of tags. */
  interests: number[]
  /** Ids of the chosen durations. */
  duration: number[]
  startTime: number[]
  deals: boolean | null
  freeCancellation: boolean | null
}

/** In US dollars. */
type BandPrices = Partial<Record<ActivityAgeBand, number>>

interface ActivitiesState extends ActivitySearchRequest {
  /** The activities service's entry for `destination`. */
  selectedDestination: Partial<ActivityDestination>
  filters: ActivityFilters
  /** One saved to a trip also has `selectedDestination` and `searchRequest`. */
  selectedActivity: Partial<ActivityEntity>
  travelers: ActivityTravelerCounts
  bookerInfo: ActivityTraveler
  /** One record per traveller; these are sent with the booking. */
  bookerInfo2: ActivityTraveler[]
  selectedActivityDate: string
  /** Per person and age band. */
  priceSummary: BandPrices
  /** Set when filters are applied: the focused results, activities or flights, scroll to the top. */
  shouldScrollUp: boolean
  specialRequirement?: string
  perBookingQuestions?: ActivityQuestionAnswer[]
  /** Code of the chosen guide language. */
  tourLanguage?: string
  /** Price range and tag names of the last search. */
  facets: Partial<ActivitySearchResult['filters']>
}

type Contact = Pick<ActivityTraveler, 'GivenName' | 'Surname' | 'Email' | 'Phone'> &
  Partial<Pick<ActivityTraveler, 'CountryRegion'>>

const emptyBooker: ActivityTraveler = {
  NamePrefix: 'Mr.',
  GivenName: '',
  Surname: '',
  Email: '',
  Phone: '',
  CountryRegion: '',
  AdditionalInfo: [],
  IsPrimary: false,
  Type: 0,
}

const today = () => dayText(new Date())

const emptyBooking = {
  travelers: { adults: 1 },
  bookerInfo: emptyBooker,
  bookerInfo2: [emptyBooker],
  priceSummary: { ADULT: 0, CHILD: 0 },
  specialRequirement: undefined,
  perBookingQuestions: undefined,
  tourLanguage: undefined,
} satisfies Partial<ActivitiesState>

const initialState: ActivitiesState = {
  ...emptyBooking,
  destination: {},
  selectedDestination: {},
  date: {},
  filters: {
    isFiltering: false,
    pricing: [],
    interests: [],
    duration: [],
    startTime: [],
    deals: null,
    freeCancellation: null,
  },
  selectedActivity: {},
  selectedActivityDate: today(),
  shouldScrollUp: false,
  facets: {},
}

const countOfBand = new Map(
  Object.entries(ActivityAgeBandMapping).map(([count, band]) => [band, count as ActivityTravelerCount]),
)

const bandOrder: ActivityAgeBand[] = ['TRAVELER', 'ADULT', 'SENIOR', 'YOUTH', 'CHILD', 'INFANT']

const isYoung = (count: ActivityTravelerCount) => ['children', 'infants', 'youths'].includes(count)

const bookersFor = (travelers: ActivityTravelerCounts, contact: Contact): ActivityTraveler[] => {
  const { Email, Phone, CountryRegion = '' } = contact
  const counts = Object.entries(travelers) as [ActivityTravelerCount, number][]
  const bookers = counts.flatMap(([count, number]) => {
    const band = ActivityAgeBandMapping[count]
    const isGrown = count === 'adults' || count === 'traveler'
    return Array.from({ length: number }, (_, index) => {
      const IsPrimary = isGrown && index === 0
      const booker: ActivityTraveler = {
        ...emptyBooker,
        NamePrefix: isYoung(count) ? 'Mstr.' : 'Mr.',
        ...(IsPrimary ? contact : { Email, Phone, CountryRegion }),
        AdditionalInfo: [{ question: 'AGEBAND', answer: band }],
        Type: isGrown ? 0 : 1,
        IsPrimary,
      }
      return { band, booker }
    })
  })
  return bookers
    .sort(
      (a, b) =>
        Number(b.booker.IsPrimary) - Number(a.booker.IsPrimary) ||
        bandOrder.indexOf(a.band) - bandOrder.indexOf(b.band),
    )
    .map(({ booker }) => booker)
}

/** Newer answers replace older ones to the same question. */
const answered = (old: ActivityQuestionAnswer[] = [], added: ActivityQuestionAnswer[] = []) => [
  ...old.filter(({ question }) => !added.some(answer => answer.question === question)),
  ...added,
]

export const activitiesSlice = createSlice({
  name: 'activities',
  initialState,
  reducers: {
    setDestination: (state, { payload }: PayloadAction<PickedPlace>) => {
      state.destination = payload
    },
    setSelectedDestination: (state, { payload }: PayloadAction<ActivityDestination>) => {
      state.selectedDestination = payload
    },
    setDates: (state, { payload }: PayloadAction<Pick<ActivitiesState, 'date'>>) => {
      state.date = payload.date
    },
    setFilters: (state, { payload }: PayloadAction<Partial<ActivityFilters>>) => {
      Object.assign(state.filters, payload)
    },
    resetFilters: state => {
      state.filters = initialState.filters
    },
    toggleInterests: ({ filters }, { payload: id }: PayloadAction<number>) => {
      filters.interests = toggled(filters.interests, id)
    },
    toggleDuration: ({ filters }, { payload: id }: PayloadAction<number>) => {
      filters.duration = toggled(filters.duration, id)
    },
    toggleStartTime: ({ filters }, { payload: id }: PayloadAction<number>) => {
      filters.startTime = toggled(filters.startTime, id)
    },
    selectActivity: (state, { payload }: PayloadAction<ActivityProduct & Partial<ActivityEntity>>) => {
      Object.assign(state, emptyBooking)
      state.selectedActivity = payload
      state.selectedActivityDate = state.date.from || today()
    },
    selectActivityDate: (state, { payload }: PayloadAction<string>) => {
      state.selectedActivityDate = payload
    },
    /** Resets the counts to one adult or traveller. Only bands with a price can be booked. */
    updateActivityPriceSummary: (state, { payload }: PayloadAction<BandPrices>) => {
      state.priceSummary = payload
      const bands = Object.keys(payload) as ActivityAgeBand[]
      state.travelers = Object.fromEntries(
        bands.map(band => [countOfBand.get(band), Number(band === 'ADULT' || band === 'TRAVELER')]),
      )
    },
    updateActivityTraveler: (state, { payload }: PayloadAction<ActivityTravelerCounts>) => {
      Object.assign(state.travelers, payload)
    },
    initBookerContact: (state, { payload }: PayloadAction<Partial<ActivityTraveler>>) => {
      Object.assign(state.bookerInfo, payload)
    },
    updateActivityBookerInfo: (state, { payload }: PayloadAction<Partial<ActivityTraveler>>) => {
      Object.assign(state.bookerInfo, payload)
    },
    initBookerContact2: (state, { payload }: PayloadAction<Contact>) => {
      state.bookerInfo2 = bookersFor(state.travelers, payload)
      state.perBookingQuestions = []
    },
    updateActivityBookerInfo2: (
      { bookerInfo2 },
      { payload }: PayloadAction<{ key: number; data: Partial<ActivityTraveler> }>,
    ) => {
      const { key, data } = payload
      const AdditionalInfo = answered(bookerInfo2[key]?.AdditionalInfo, data.AdditionalInfo)
      // All travellers share the contact details.
      const isContact = 'Email' in data || 'Phone' in data || 'CountryRegion' in data
      if (isContact) for (const booker of bookerInfo2) Object.assign(booker, data)
      bookerInfo2[key] = { ...emptyBooker, ...bookerInfo2[key], ...data, AdditionalInfo }
    },
    updateActivityPerBookingQuestions: (state, { payload }: PayloadAction<{ data: ActivityQuestionAnswer[] }>) => {
      state.perBookingQuestions = answered(state.perBookingQuestions, payload.data)
    },
    updateSpecialRequirement: (state, { payload }: PayloadAction<string>) => {
      state.specialRequirement = payload
    },
    setTourLanguage: (state, { payload }: PayloadAction<string>) => {
      state.tourLanguage = payload
    },
    setFacets: (state, { payload }: PayloadAction<ActivitiesState['facets']>) => {
      state.facets = payload
    },
    shouldScrollUp: (state, { payload }: PayloadAction<boolean>) => {
      state.shouldScrollUp = payload
    },
  },
  extraReducers: builder =>
    builder.addCase(dayBegun, (state, { payload: day }) => {
      // The search stays possible until the trip's last day.
      if (isPastDay(state.date.to, day)) state.date = {}
    }),
})

export const {
  setDestination,
  setSelectedDestination,
  setDates,
  setFilters,
  resetFilters,
  toggleInterests,
  toggleDuration,
  toggleStartTime,
  selectActivity,
  selectActivityDate,
  updateActivityPriceSummary,
  updateActivityTraveler,
  initBookerContact,
  updateActivityBookerInfo,
  initBookerContact2,
  updateActivityBookerInfo2,
  updateActivityPerBookingQuestions,
  updateSpecialRequirement,
  setTourLanguage,
  setFacets,
  shouldScrollUp,
} = activitiesSlice.actions
