import type { RefObject } from 'react'
import type { View } from 'react-native'

export type CropMoves = {
  move: (right: number, down: number) => void
  /** `at` is relative to the frame's centre. */
  zoom: (factor: number, at?: { x: number; y: number }) => void
}

/** Keys and the mouse wheel only work in browsers. */
export const useCropKeys = (_frame: RefObject<View | null>, _moves: CropMoves) => undefined
