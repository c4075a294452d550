import { activitiesApi } from '@/services/api/activitiesApi'
import { bookingApi } from '@/services/api/bookingApi'
import { carsApi } from '@/services/api/carsApi'
import { hotelsApi } from '@/services/api/hotelsApi'
import { soicalApi } from '@/services/api/soicalApi'
import { tripsApi } from '@/services/api/tripsApi'
import { wenlowApi } from '@/services/api/wenlowApi'

/** All query caches. */
export const caches = [activitiesApi, bookingApi, carsApi, hotelsApi, soicalApi, tripsApi, wenlowApi]
