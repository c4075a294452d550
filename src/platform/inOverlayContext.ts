import { createContext } from 'react'

/** Tells what is drawn in a sheet or on a card that it lies over a screen. */
export const InOverlayContext = createContext(false)
