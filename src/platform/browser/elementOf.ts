import type { View } from 'react-native'

/** In the browser a view's ref is its DOM element, which the toolkit's types don't say. */
export const elementOf = (view: View | null) => view as unknown as HTMLElement | null
