import { PlaceholderScreen } from './PlaceholderScreen'

/** Draws a stack's screen that is still to come: its title stands there, with a way back. */
export const toCome = (title: string) => () => <PlaceholderScreen leadsBack title={title} />
