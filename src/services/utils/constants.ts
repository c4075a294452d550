/** Key of a push token that isn't registered yet. */
export const DEVICE_TOKEN = 'DeviceToken'
/** "true" after a push notification, "false" after a visit of the alerts. */
export const NewNotificationFlagStorageKey = 'NEW_NOTIFICATION'
export const APP_UPDATE_NOTIFY_LAST_SHOWN_AT = 'APP_UPDATE_NOTIFY_LAST_SHOWN_AT'

/** Other currencies are shown by their code. */
export const Currencies: Partial<Record<string, string>> = { USD: '$' }

/** Frequencies of car fees by the service's codes. */
export const FREQUENCIES: Partial<Record<string, string>> = {
  FLATFEE: 'Flat fee',
  PERRENTAL: 'Per rental',
  PERDAY: 'Per day',
  PERWEEK: 'Per week',
  PERMONTH: 'Per month',
}

/** Age band of each traveller count. */
export const ActivityAgeBandMapping = {
  adults: 'ADULT',
  children: 'CHILD',
  infants: 'INFANT',
  youths: 'YOUTH',
  seniors: 'SENIOR',
  traveler: 'TRAVELER',
} as const

/** `Type` of a flight traveller. */
export const TravelerTypes = { ADULT: 0, CHILD: 1, INFANT: 2 } as const

/** `Purpose` of a car fee. */
export const VehicleChargePurposeType = { YOUNG_DRIVER_SURCHARGE: '13' } as const

export const NudgeTypes = { WISH: 'wish', PLAN: 'plan', CONFIRM: 'confirm', VOTE: 'vote', BOOK: 'book' } as const
