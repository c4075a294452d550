import { screenWidth } from './window'

const LARGEST_PHONE = 600
/** What the app's screens hold. Whoever needs more spreads two fingers. */
const HIGHEST = 1.25

const upright = Math.min(screen.width, screen.height)
const isPhone = matchMedia('(pointer: coarse)').matches && upright < LARGEST_PHONE

/**
 * How far people have zoomed their phone's browser: the page gets narrower there, and sizes that follow its width would
 * stay as they are.
 */
export const zoom = isPhone ? Math.min(HIGHEST, Math.max(1, upright / screenWidth)) : 1
