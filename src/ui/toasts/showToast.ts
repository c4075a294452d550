import type { ReactNode } from 'react'
import { type ColorValue, Dimensions } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import HostedToast, { type ToastShowParams } from 'react-native-toast-message'

import { currentAlert } from '@/platform/alert'
import { announce } from '@/platform/announce'
import { countOverlays, spaceAboveOverlays } from '@/platform/overlayStack'

import { TOAST_GAP, toastOffset } from './toastOffsets'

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
  /** Replaces the close button; null leaves it out. */
  rightSide?: () => ReactNode
  /** Stands in place of all that. */
  body?: () => ReactNode
}

type ToastRequest = Pick<
  ToastShowParams,
  'text1' | 'text2' | 'position' | 'topOffset' | 'visibilityTime' | 'autoHide' | 'onHide'
> & {
  /** Distance from the window's lower edge, 20 by default. More where the toast would cover a footer's buttons. */
  bottomOffset?: number
  /** The toast library's own two-line kinds. */
  type?: 'error' | 'info' | 'success'
  props?: CustomToastProps
}

const VISIBLE_MS = 7000
/** After this time a toast has slid out. */
export const SLIDE_OUT = 500
const BOTTOM_OFFSET = 20
/** A toast of two lines with the distances around it. */
const TOAST_ROOM = 110

type Told = {
  request: ToastRequest
  /** How long it is still to be seen. */
  left: number
  /** Absent while it waits. */
  shownAt?: number
}

let told: Told | undefined
let queue: ToastRequest[] = []
let timer: ReturnType<typeof setTimeout> | undefined

const showNext = () => {
  const request = queue.shift()
  if (request) showToast(request)
}

export const hideToast = () => {
  if (!told) return
  const { request } = told
  told = undefined
  clearTimeout(timer)
  HostedToast.hide()
  request.onHide?.()
  timer = setTimeout(showNext, SLIDE_OUT)
}

export const hideAllToasts = () => {
  queue = []
  hideToast()
}

/** The height up to which a toast covers nothing that people need next; none while something fills the screen. */
const standingHeight = () => {
  if (currentAlert()) return undefined
  if (countOverlays() === 0) return toastOffset()
  const free = spaceAboveOverlays()
  const needed = TOAST_ROOM + (initialWindowMetrics?.insets.top ?? 0)
  return free < needed ? undefined : Dimensions.get('window').height - free + TOAST_GAP
}

/**
 * Puts the toast where it belongs now: above what stands at the screen's foot, or above the sheet that is open. While
 * there is no room it waits, and its time with it.
 */
export const placeToast = () => {
  if (!told) return
  const { request, shownAt } = told
  const now = Date.now()
  clearTimeout(timer)
  if (shownAt) told.left -= now - shownAt
  const below = standingHeight()
  told.shownAt = below === undefined ? undefined : now
  if (below === undefined) return HostedToast.hide()
  if (request.autoHide ?? true) timer = setTimeout(hideToast, told.left)
  HostedToast.show({
    type: 'customType',
    position: 'bottom',
    ...request,
    autoHide: false,
    bottomOffset: Math.max(request.bottomOffset ?? BOTTOM_OFFSET, below),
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

/** Shows a toast once the visible one and those queued before it have been hidden. */
export const queueToast = (request: ToastRequest) => {
  queue.push(request)
  if (!told) showNext()
}
