import { StyleSheet } from 'react-native'

import { TripPlanCheckoutHeader } from '@/screens/trip-plan'
import type { PlanStep } from '@/services/records/routes'
import { useAppSelector } from '@/services/store/hooks'
import { HeaderStack, PaginatedDots } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette } from '@/ui/theme'

type Props = PlanStep & {
  title: string
  subtitle?: string
  /** Number of progress dots, if any. */
  steps?: number
  /** Number of active dots. */
  step?: number
  withoutPlan?: boolean
}

/** The header of all checkout screens, below the plan's own during a group plan's checkout. */
export const CheckoutHeader = ({
  title,
  subtitle,
  steps = 0,
  step = 0,
  withoutPlan = false,
  currentActiveBookingItem,
}: Props) => {
  const isBulkBookingActive = useAppSelector(({ bulkBooking }) => bulkBooking.isBulkBookingActive) && !withoutPlan
  const pages = Array.from({ length: steps }, (_, index) => index + 1)
  return (
    <>
      {isBulkBookingActive ? <TripPlanCheckoutHeader currentActiveBookingItem={currentActiveBookingItem} /> : null}
      <HeaderStack
        backgroundColor={colorPalette.cyan[900]}
        headerName={title}
        leftIcon={<Icon color={colorPalette.white} name="ArrowLeft" size={30} style={styles.arrow} />}
        noInset={isBulkBookingActive}
        rightIcon={
          steps ? <PaginatedDots multipleActivePages={pages.slice(0, step)} overImage pages={pages} /> : undefined
        }
        subtitle={subtitle}
        textColor={colorPalette.white}
      />
    </>
  )
}

const styles = StyleSheet.create({
  arrow: { textShadowColor: 'rgba(0, 0, 0, 0.3)', textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 3 },
})
