import { View, type ViewProps } from 'react-native'

type Props = ViewProps & { isClosed: boolean }

/** While closed, its content can't be pressed, focused or read by screen readers. */
export const InertView = ({ isClosed, ...props }: Props) => (
  <View {...props} aria-hidden={isClosed} pointerEvents={isClosed ? 'none' : 'auto'} />
)
