import type { RefObject } from 'react'
import type { View } from 'react-native'

export type CropMoves = {
  move: (right: number, down: number) => void
  /** `at` is measured from the frame's middle. */
  zoom: (factor: number, at?: { x: number; y: number }) => void
}

/** Phones crop with their fingers. */
export const useCropKeys = (_frame: RefObject<View | null>, _moves: CropMoves) => undefined
