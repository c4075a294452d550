import { createContext } from 'react'

/** True inside an overlay (sheet or card). */
export const InOverlayContext = createContext(false)
