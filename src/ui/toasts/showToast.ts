import type { ReactNode } from 'react'
import type { ColorValue } from 'react-native'
import HostedToast, { type ToastShowParams } from 'react-native-toast-message'

import { currentAlert } from '@/platform/alert'
import { announce } from '@/platform/announce'
import { countOpen } from '@/platform/backHandlers'

import { footHeight } from './feet'

/** The face of toasts that bring good news. */
export const WARM_FACE = '#fdefe6'

/** What a toast request may say in its `props`. */
export type CustomToastProps = {
  backgroundColor?: ColorValue
  textColor?: ColorValue
  closeIconColor?: ColorValue
  leftIcon?: () => ReactNode
  /** Content of the message text, in place of the request's first text. */
  messageComponent?: () => ReactNode
  /** Stands in place of the whole message text. */
  messageComponentNode?: () => ReactNode
  handlePress?: () => void
  /** Stands in place of the close button. */
  rightSide?: () => ReactNode
  /** Stands in place of all that. */
  body?: () => ReactNode
}

type ToastRequest = Pick<
  ToastShowParams,
  'text1' | 'text2' | 'position' | 'topOffset' | 'visibilityTime' | 'autoHide' | 'onHide'
> & {
  /** The least distance from the lower edge. */
  bottomOffset?: number
  /** The toast library's own two-line kinds. */
  type?: 'error' | 'info' | 'success'
  props?: CustomToastProps
}

const VISIBLE_MS = 7000
/** After this time a toast has slid out. */
export const SLIDE_OUT = 500
const ABOVE_FOOT = 12

type Told = {
  request: ToastRequest
  /** How long it is still to be seen. */
  left: number
  /** Absent while it waits. */
  shownAt?: number
}

let told: Told | undefined
let timer: ReturnType<typeof setTimeout> | undefined

export const hideToast = () => {
  const last = told
  told = undefined
  clearTimeout(timer)
  if (!last) return
  HostedToast.hide()
  last.request.onHide?.()
}

/** Whoever answers an invitation need not be told of it any more, not even by a toast that still waits. */
export const hideInviteToast = () => {
  if (told?.request.text1?.includes('invite')) hideToast()
}

/**
 * Puts the toast where it belongs now: above what stands at the screen's foot. While something lies over the screen it
 * waits, and its time with it.
 */
export const placeToast = () => {
  if (!told) return
  const { request, shownAt } = told
  const now = Date.now()
  clearTimeout(timer)
  if (shownAt) told.left -= now - shownAt
  told.shownAt = countOpen() > 0 || currentAlert() ? undefined : now
  if (!told.shownAt) return HostedToast.hide()
  if (request.autoHide ?? true) timer = setTimeout(hideToast, told.left)
  HostedToast.show({
    type: 'customType',
    position: 'bottom',
    ...request,
    autoHide: false,
    bottomOffset: Math.max(request.bottomOffset ?? 0, footHeight() + ABOVE_FOOT),
    // Also when people push it away; but not while it waits.
    onHide: () => told?.shownAt && hideToast(),
  })
}

/** Shows a toast, of the app's own kind unless told otherwise; it takes the place of one that shows already. */
export const showToast = (request: ToastRequest) => {
  told?.request.onHide?.()
  told = { request, left: request.visibilityTime ?? VISIBLE_MS }
  placeToast()
  announce([request.text1, request.text2].filter(Boolean).join('. '))
}
