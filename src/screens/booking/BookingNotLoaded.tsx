import { NotLoaded } from '@/ui/status/NotLoaded'

import type { usePayment } from './payment/usePayment'

/** Loading and error state of a checkout. */
export const BookingNotLoaded = ({ error, isFetching, refetch }: ReturnType<typeof usePayment>['loading']) => (
  <NotLoaded
    error={error}
    isFetching={isFetching || !error}
    onRetry={() => void refetch()}
    title="Your booking couldn't be loaded"
  />
)
