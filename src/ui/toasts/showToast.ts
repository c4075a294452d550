import HostedToast, { type ToastShowParams } from 'react-native-toast-message'

import { announce } from '@/platform/announce'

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

/** What opens or closes within this time is what the toast speaks of. */
const SAME_STEP_MS = 700

export const VISIBLE_MS = 7000

let shown: { from: number; until: number } | undefined

/** Shows a toast, of the app's own kind unless told otherwise; it takes the place of one that shows already. */
export const showToast = (request: ToastRequest) => {
  const { autoHide = true, visibilityTime = VISIBLE_MS } = request
  const toast = { from: Infinity, until: autoHide ? Date.now() + visibilityTime : Infinity }
  shown = toast
  // A busy device takes long to open the next screen: time runs from its next picture on.
  requestAnimationFrame(() => {
    toast.from = Date.now()
  })
  HostedToast.show({ type: 'customType', ...request })
  announce([request.text1, request.text2].filter(Boolean).join('. '))
}

export const hideToast = () => {
  shown = undefined
  HostedToast.hide()
}

/** Hides a toast once people have gone on: it would lie on the next screen's buttons. */
export const leaveToastBehind = () => {
  const now = Date.now()
  if (shown && now > shown.from + SAME_STEP_MS && now < shown.until) hideToast()
}
