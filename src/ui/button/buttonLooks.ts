import type { TextStyle, ViewStyle } from 'react-native'

import { colorPalette } from '@/ui/theme/colorPalette'

const { black, cyan, error, gray, white } = colorPalette
const LIGHT_CYAN = 'rgb(103, 194, 202)'
const WHITE_VEIL = 'rgba(255, 255, 255, 0.2)'

type Look = {
  face: ViewStyle
  pressedFace: ViewStyle
  disabledFace: ViewStyle
  label: TextStyle
  disabledLabel?: TextStyle
  /** Defaults to white. */
  spinner?: string
  disabledSpinner?: string
}

const buttonLooks = {
  primary: {
    face: { backgroundColor: cyan[900] },
    pressedFace: { backgroundColor: cyan[1000] },
    disabledFace: { backgroundColor: cyan[100] },
    label: { color: white },
    disabledSpinner: cyan[900],
  },
  secondary: {
    face: { backgroundColor: black[200] },
    pressedFace: { backgroundColor: gray[900] },
    disabledFace: { backgroundColor: black[200], opacity: 0.4 },
    label: { color: cyan[900] },
    spinner: black[500],
  },
  tertiary: {
    face: { backgroundColor: white },
    pressedFace: { backgroundColor: black[200] },
    disabledFace: { backgroundColor: white },
    label: { color: cyan[900] },
    disabledLabel: { color: cyan[500] },
    spinner: black[500],
  },
  error: {
    face: { backgroundColor: error[900] },
    pressedFace: { backgroundColor: error[1000] },
    disabledFace: { backgroundColor: error[300] },
    label: { color: white },
    disabledSpinner: error[900],
  },
  transparent: {
    face: { backgroundColor: 'transparent', borderColor: white },
    pressedFace: { backgroundColor: WHITE_VEIL, borderColor: white },
    disabledFace: { backgroundColor: 'transparent', borderColor: LIGHT_CYAN },
    label: { color: white },
    disabledLabel: { color: LIGHT_CYAN },
  },
  declineActive: {
    face: { backgroundColor: WHITE_VEIL, borderColor: white },
    pressedFace: { backgroundColor: WHITE_VEIL, borderColor: white },
    disabledFace: { backgroundColor: 'transparent', borderColor: white },
    label: { color: white },
  },
} satisfies Record<string, Look>

export type ButtonType = keyof typeof buttonLooks

export const lookOf = (type?: string): Look => buttonLooks[type as ButtonType] ?? buttonLooks.primary

/** For `opacity` of a disabled secondary button. */
export const solidDisabledFace: ViewStyle = { backgroundColor: LIGHT_CYAN, opacity: 1 }
