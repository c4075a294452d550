import type { ActivityAgeBandMapping } from '@/services/utils/constants'

export type ActivityTravelerCount = keyof typeof ActivityAgeBandMapping
export type ActivityTravelerCounts = Partial<Record<ActivityTravelerCount, number>>
export type ActivityAgeBand = (typeof ActivityAgeBandMapping)[ActivityTravelerCount]

export interface ActivityQuestionAnswer {
  question: string
  answer: string
  unit?: string
}

export interface ActivityTraveler {
  NamePrefix: string
  GivenName: string
  Surname: string
  Email: string
  Phone: string
  CountryRegion: string
  AdditionalInfo: ActivityQuestionAnswer[]
  IsPrimary: boolean
  Type: number
}

export type ActivityDestination = object
export type ActivityProduct = object
export type ActivityProductDetail = object
export interface ActivityProductSearch {
  start?: number
  count?: number
}
export type ActivityProductSearchResult = object
export type ActivityAvailabilityCheck = object
export type ActivityAvailabilitySchedule = object
export type ActivityBookableItem = object
