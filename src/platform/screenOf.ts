import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'

/** A screen component and its route parameters. The explicit type avoids circular type inference. */
export type ScreenOf<Params extends object | undefined = undefined> = (props: {
  route: { params: Params }
}) => ReactNode

export type ParamsOf<Screen> = Screen extends ScreenOf<infer Params> ? Params : never

/** Typed access to the own parameters, `goBack` and the focus state. */
export const useScreen = <Params extends object>() =>
  useNavigation<{ setParams: (params: Partial<Params>) => void; isFocused: () => boolean; goBack: () => void }>()
