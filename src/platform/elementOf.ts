import type { View } from 'react-native'

/** In the browser each view is an element of the page. The toolkit's types don't say so. */
export const elementOf = (view: View | null) => view as unknown as HTMLElement | null
