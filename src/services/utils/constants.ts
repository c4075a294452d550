/** A push token that waits for its registration. */
export const DEVICE_TOKEN = 'DeviceToken'
/** "true" once a push notification has come in, "false" once the alerts were looked at. */
export const NewNotificationFlagStorageKey = 'NEW_NOTIFICATION'
export const APP_UPDATE_NOTIFY_LAST_SHOWN_AT = 'APP_UPDATE_NOTIFY_LAST_SHOWN_AT'

/** Symbols by currency code. Any other currency is shown by its code. */
export const Currencies: Partial<Record<string, string>> = { USD: '$' }

/** How often a car's fee is charged, by the cars service's codes. */
export const FREQUENCIES: Partial<Record<string, string>> = {
  FLATFEE: 'Flat fee',
  PERRENTAL: 'Per rental',
  PERDAY: 'Per day',
  PERWEEK: 'Per week',
  PERMONTH: 'Per month',
}

/** The activities service's age band of each traveller count. */
export const ActivityAgeBandMapping = {
  adults: 'ADULT',
  children: 'CHILD',
  infants: 'INFANT',
  youths: 'YOUTH',
  seniors: 'SENIOR',
  traveler: 'TRAVELER',
} as const

/** The `Type` of a flight traveller. */
export const TravelerTypes = { ADULT: 0, CHILD: 1, INFANT: 2 } as const

/** The `Purpose` of a car's fee. */
export const VehicleChargePurposeType = { YOUNG_DRIVER_SURCHARGE: '13' } as const

export const NudgeTypes = { WISH: 'wish', PLAN: 'plan', CONFIRM: 'confirm', VOTE: 'vote', BOOK: 'book' } as const
