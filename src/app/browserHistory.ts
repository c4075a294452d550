import { links } from './deepLinks'

/** Phones open the app's links through the system and go back by themselves. */
export const linking = links
export const stateOfAddress = () => undefined
export const followNavigation = () => () => undefined
