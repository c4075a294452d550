import { isAndroid } from '@/services/utils/device'

/** On Android a sheet that closes while the keyboard does stays where it is. */
export const afterChoice = (close: () => void) => setTimeout(close, isAndroid ? 500 : 0)
