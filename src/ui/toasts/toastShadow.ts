import { isIos } from '@/services/utils/device'

/** Raises a toast above the screen. */
export const toastShadow = isIos
  ? { shadowColor: 'rgba(2, 29, 73, 0.24)', shadowOffset: { height: 8, width: 0 }, shadowOpacity: 1, shadowRadius: 9 }
  : { boxShadow: '0 8px 18px rgba(2, 29, 73, 0.24)', elevation: 16 }
