import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'

/** A screen with its parameters. Saying the whole type keeps the compiler from looking for it in a circle. */
export type ScreenOf<Params extends object | undefined = undefined> = (props: {
  route: { params: Params }
}) => ReactNode

export type ParamsOf<Screen> = Screen extends ScreenOf<infer Params> ? Params : never

/** Lets a screen change its own parameters, go back, and know whether it is in view. */
export const useScreen = <Params extends object>() =>
  useNavigation<{ setParams: (params: Partial<Params>) => void; isFocused: () => boolean; goBack: () => void }>()
