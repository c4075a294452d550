import HostedToast, { type ToastShowParams } from 'react-native-toast-message'

import type { CustomToastProps } from './CustomToast'

/** The face of toasts that bring good news. */
export const WARM_FACE = '#fdefe6'

type ToastRequest = Pick<
  ToastShowParams,
  'text1' | 'text2' | 'position' | 'bottomOffset' | 'topOffset' | 'visibilityTime' | 'autoHide' | 'onHide'
> & {
  /** The toast library's own two-line kinds. */
  type?: 'error' | 'info' | 'success'
  props?: CustomToastProps
}

/** Shows a toast, of the app's own kind unless told otherwise; it takes the place of one that shows already. */
export const showToast = (request: ToastRequest) => HostedToast.show({ type: 'customType', ...request })

export const hideToast = () => HostedToast.hide()
