import { screenWidth } from './window'

const LARGEST_PHONE = 600
/** The largest factor that the layouts allow. */
const HIGHEST = 1.25

const upright = Math.min(screen.width, screen.height)
const isPhone = matchMedia('(pointer: coarse)').matches && upright < LARGEST_PHONE

/**
 * Page zoom of a phone's browser, which narrows the page: sizes that are scaled by its width would cancel the zoom out.
 */
export const zoom = isPhone ? Math.min(HIGHEST, Math.max(1, upright / screenWidth)) : 1
