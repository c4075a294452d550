import badge1 from '@assets/marks/Shield-1-filled.png'
import badge2 from '@assets/marks/Shield-2-filled.png'
import badge3 from '@assets/marks/Shield-3-filled.png'

import { colorPalette } from '@/ui/theme'

/** Colours and badge of each privacy level. */
export const levelStyles = {
  high: { color: colorPalette.error[500], tint: colorPalette.error['500.2'], badge: badge1 },
  medium: { color: colorPalette.info[900], tint: colorPalette.info['900.1'], badge: badge2 },
  low: { color: colorPalette.success[800], tint: colorPalette.success['800.1'], badge: badge3 },
}
