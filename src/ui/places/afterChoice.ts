import { isAndroid } from '@/services/utils/device'

/** On Android, a sheet doesn't close while the keyboard is closing. */
export const afterChoice = (close: () => void) => setTimeout(close, isAndroid ? 500 : 0)
