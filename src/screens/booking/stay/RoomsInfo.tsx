import type { SearchRoom } from '@/services/records/hotels'
import { Text } from '@/ui'

import { checkoutStyles } from '../checkoutStyles'

/** ", 1 Child", ", 2 Children" or nothing */
const formatChildrenText = (count: number) => {
  if (!count) return ''
  return count > 1 ? `, ${count} Children` : ', 1 Child'
}

/** All rooms are of one kind, so only the first one shows its name. */
export const RoomsInfo = ({ rooms, roomName }: { rooms: SearchRoom[]; roomName: string }) =>
  rooms.map(({ AdultsCount, KidsAges }, index) => (
    <Text h6_1 key={index}>
      <Text style={checkoutStyles.bold}>{`Room ${index + 1}: `}</Text>
      {`${AdultsCount} Adult(s)${formatChildrenText(KidsAges?.length ?? 0)}`}
      {index === 0 && roomName ? `\n${roomName}` : ''}
    </Text>
  ))
