import { Text } from '@/ui'

import { checkoutStyles } from '../checkoutStyles'

type Props = {
  /** 0 for an adult, 1 for a child. */
  IsAdults: number
  KidsAge?: number
  roomName?: string
  /** From 0. */
  roomIndex: number
}

export const RoomHeader = ({ IsAdults, KidsAge, roomName, roomIndex }: Props) => (
  <Text h6 role="heading">
    <Text style={checkoutStyles.bold}>{`Room ${roomIndex + 1}: `}</Text>
    {IsAdults === 0 ? ' Adult' : `Child - ${KidsAge} Years Old`}
    {roomName ? ` - ${roomName}` : ''}
  </Text>
)
