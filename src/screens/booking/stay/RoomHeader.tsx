import { Text } from '@/ui'

import { checkoutStyles } from '../checkoutStyles'

type Props = {
  /** The guest's type: 0 for an adult. */
  IsAdults: number
  KidsAge?: number
  /** Which guest of the room it is. */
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
