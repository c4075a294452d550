import { NotLoaded } from '@/ui/status/NotLoaded'

import type { usePayment } from './usePayment'

/** Stands for a checkout whose booking is still loading, or couldn't be loaded. */
export const BookingNotLoaded = ({ error, isFetching, refetch }: ReturnType<typeof usePayment>['loading']) => (
  <NotLoaded
    error={error}
    isFetching={isFetching || !error}
    onRetry={() => void refetch()}
    title="Your booking couldn't be loaded"
  />
)
