import type { ViewProps } from 'react-native'

/** In the browser `pressShield` does it, which knows sheets and pages too. */
export const keepSecondTaps: ViewProps = {}
