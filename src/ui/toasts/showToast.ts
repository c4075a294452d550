import type { ReactNode } from 'react'
import { type ColorValue, Dimensions } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import HostedToast, { type ToastShowParams } from 'react-native-toast-message'

import { currentAlert } from '@/platform/alert'
import { announce } from '@/platform/announce'
import { countOverlays, spaceAboveOverlays } from '@/platform/overlayStack'
import { textOf } from '@/ui/text/textOf'

import { TOAST_GAP, toastOffset } from './toastOffsets'

/** Background of success toasts. */
export const SUCCESS_BACKGROUND = '#fdefe6'

export type CustomToastProps = {
  backgroundColor?: ColorValue
  textColor?: ColorValue
  closeIconColor?: ColorValue
  leftIcon?: () => ReactNode
  /** Content of the message, in place of `text1`. */
  messageComponent?: () => ReactNode
  /** Replaces the message element. */
  messageComponentNode?: () => ReactNode
  handlePress?: () => void
  /** Replaces the close button; null leaves it out. */
  rightSide?: () => ReactNode
  /** Replaces the whole toast. */
  body?: () => ReactNode
}

type ToastRequest = Pick<
  ToastShowParams,
  'text1' | 'text2' | 'position' | 'topOffset' | 'visibilityTime' | 'autoHide' | 'onHide'
> & {
  /** Distance from the window's lower edge, 20 by default. More where the toast would cover a footer's buttons. */
  bottomOffset?: number
  /** Built-in two-line types of the toast library. */
  type?: 'error' | 'info' | 'success'
  props?: CustomToastProps
}

const VISIBLE_MS = 7000
/** Duration of the slide-out animation. */
export const SLIDE_OUT = 500
const BOTTOM_OFFSET = 20
/** Height of a two-line toast with its margins. */
const TOAST_HEIGHT = 110

type VisibleToast = {
  request: ToastRequest
  /** Remaining visible time in ms. */
  remainingMs: number
  /** Undefined while the toast waits for free space. */
  shownAt?: number
}

let visible: VisibleToast | undefined
let queue: ToastRequest[] = []
let timer: ReturnType<typeof setTimeout> | undefined

const showNext = () => {
  const request = queue.shift()
  if (request) showToast(request)
}

export const hideToast = () => {
  if (!visible) return
  const { request } = visible
  visible = undefined
  clearTimeout(timer)
  HostedToast.hide()
  request.onHide?.()
  timer = setTimeout(showNext, SLIDE_OUT)
}

export const hideAllToasts = () => {
  queue = []
  hideToast()
}

/** Least bottom offset that keeps footers, sheets and alerts uncovered; undefined without enough space. */
const leastOffset = () => {
  if (currentAlert()) return undefined
  if (countOverlays() === 0) return toastOffset()
  const free = spaceAboveOverlays()
  const needed = TOAST_HEIGHT + (initialWindowMetrics?.insets.top ?? 0)
  return free < needed ? undefined : Dimensions.get('window').height - free + TOAST_GAP
}

/** Positions the toast above the footer or the open sheet. Without enough space it is hidden, and its timer paused. */
export const placeToast = () => {
  if (!visible) return
  const { request, shownAt } = visible
  const now = performance.now()
  clearTimeout(timer)
  if (shownAt !== undefined) visible.remainingMs -= now - shownAt
  const offset = leastOffset()
  visible.shownAt = offset === undefined ? undefined : now
  if (offset === undefined) return HostedToast.hide()
  if (request.autoHide ?? true) timer = setTimeout(hideToast, visible.remainingMs)
  HostedToast.show({
    type: 'customType',
    position: 'bottom',
    ...request,
    autoHide: false,
    bottomOffset: Math.max(request.bottomOffset ?? BOTTOM_OFFSET, offset),
    // Also called after a swipe. Ignored while the toast waits for free space.
    onHide: () => visible?.shownAt !== undefined && hideToast(),
  })
}

/** Shows a toast in place of the visible one. */
export const showToast = (request: ToastRequest) => {
  visible?.request.onHide?.()
  visible = { request, remainingMs: request.visibilityTime ?? VISIBLE_MS }
  placeToast()
  const message = request.text1 ?? textOf(request.props?.messageComponent?.())
  announce([message, request.text2].filter(Boolean).join('. '))
}

/** Shows a toast once the visible one and those queued before it have been hidden. */
export const queueToast = (request: ToastRequest) => {
  queue.push(request)
  if (!visible) showNext()
}
