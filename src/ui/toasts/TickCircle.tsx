import tickCircle from '@assets/marks/tick-circle.png'
import { Image } from 'react-native'

import { normalize } from '@/ui/theme/normalize'

const size = normalize(24)

/** The tick of toasts that confirm a copied code or sent invitations: `props: { leftIcon: TickCircle }`. */
export const TickCircle = () => <Image source={tickCircle} style={{ height: size, width: size }} />
