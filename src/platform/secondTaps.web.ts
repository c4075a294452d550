import type { ViewProps } from 'react-native'

/** Browsers use `blockSecondTaps`. */
export const secondTapGuard: ViewProps = {}
