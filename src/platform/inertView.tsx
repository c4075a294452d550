import { View, type ViewProps } from 'react-native'

type Props = ViewProps & { isClosed: boolean }

/** Keeps fingers, keys and screen readers from what it holds while it is closed. */
export const InertView = ({ isClosed, ...props }: Props) => (
  <View {...props} aria-hidden={isClosed} pointerEvents={isClosed ? 'none' : 'auto'} />
)
