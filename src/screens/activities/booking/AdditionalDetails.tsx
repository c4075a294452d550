import { checkoutStyles } from '@/screens/booking'
import { updateSpecialRequirement } from '@/services/store/activitiesSlice'
import { useAppDispatch, useAppSelector } from '@/services/store/hooks'
import { Input, Text } from '@/ui'

import { Section } from './Section'

export const AdditionalDetails = ({ supplierName }: { supplierName?: string }) => {
  const dispatch = useAppDispatch()
  const specialRequirement = useAppSelector(({ activities }) => activities.specialRequirement)
  const operator = supplierName ? `The attraction operator (${supplierName})` : 'The attraction operator'
  return (
    <Section title="Additional details">
      <Text body_1>{`${operator} needs a few more details to complete your booking.`}</Text>
      <Text body_1 style={checkoutStyles.bold}>
        Special requirements (Optional)
      </Text>
      <Input
        onChange={text => dispatch(updateSpecialRequirement(text))}
        placeholder="Any special Requirements"
        value={specialRequirement}
      />
    </Section>
  )
}
