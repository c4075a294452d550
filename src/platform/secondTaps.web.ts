import type { ViewProps } from 'react-native'

/** Browsers use `blockSecondTaps`. */
export const keepSecondTaps: ViewProps = {}
