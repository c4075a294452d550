import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'

export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>()

type Routes = ReactNavigation.RootParamList

// Makes the parameters optional where the route has none or only optional ones.
type Arguments<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name]]
  : [name: Name, params: Routes[Name]]

type Target = { screen?: string; params?: object; pop?: boolean; merge?: boolean }

// Without `pop`, the navigation library pushes a second copy of a screen that is already on the stack.
export const returning = (params: object | undefined): object | undefined => {
  const target = params as Target | undefined
  return target?.screen ? { ...target, params: returning(target.params), pop: true } : params
}

/**
 * Opens a screen by its root route. A screen that is already on a stack is returned to with the new parameters, any
 * other is pushed. Nested screens are named in the parameters: `openScreen('TripsStack', { screen, params })`.
 */
export const openScreen = <Name extends keyof Routes>(...[name, params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return
  // The library's types can't follow a generic name; callers are checked above.
  const navigate = navigationRef.navigate as (name: string, params?: object, options?: { pop: boolean }) => void
  navigate(name, returning(params as object | undefined), { pop: true })
}

const topRoute = () => navigationRef.getRootState()?.routes.at(-1)

const DOUBLE_PRESS_MS = 500
let pushedAt = -Infinity

/** The second press of a double tap can arrive before the new screen is mounted. */
const isPushedTwice = (name: string, params: Target | undefined) => {
  const top = topRoute()
  const isOnTop = top?.name === name && (top.params as Target | undefined)?.screen === params?.screen
  const now = performance.now()
  if (isOnTop && now - pushedAt < DOUBLE_PRESS_MS) return true
  pushedAt = now
  return false
}

/**
 * Opens a screen above all others. Use it for a detour whose opener must survive: `openScreen` would return to an
 * existing stack further down and close everything above it.
 */
export const pushScreen = <Name extends keyof Routes>(...[name, params]: Arguments<Name>) => {
  if (!navigationRef.isReady() || isPushedTwice(name, params as Target | undefined)) return
  navigationRef.dispatch(StackActions.push(name, params as object | undefined))
}

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Calls back once when the top stack has been closed, by whatever control. */
export const onceTopIsGone = (onClosed: () => void) => {
  const key = topRoute()?.key
  const stop = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some(route => route.key === key)) return
    stop()
    onClosed()
  })
}

type StackRoutes<Stack extends keyof Routes> =
  NonNullable<Routes[Stack]> extends { screen?: infer Screen; params?: unknown } ? Extract<Screen, string> : never

type ScreenParams<Stack extends keyof Routes, Screen> =
  Extract<NonNullable<Routes[Stack]>, { screen: Screen }> extends {
    params?: infer Params
  }
    ? Params
    : never

type OwnStack = 'ExploreStack' | 'TripsStack' | 'CirclesStack' | 'MenuStack'

/** Pushes another copy of a screen onto the current stack, where `openScreen` would return to the existing one. */
export const pushInStack = <Stack extends OwnStack, Screen extends string & StackRoutes<Stack>>(
  _stack: Stack,
  screen: Screen,
  params?: ScreenParams<Stack, Screen>,
) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(screen, params as object | undefined))
}

/** Replaces the current screen, so that Back skips it. */
export const replaceInStack = <Stack extends OwnStack, Screen extends string & StackRoutes<Stack>>(
  _stack: Stack,
  screen: Screen,
  params?: ScreenParams<Stack, Screen>,
) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(screen, params as object | undefined))
}

const showStacks = (choose: (routes: { name: string; params?: object }[]) => { name: string; params?: object }[]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (!state) return
  const routes = choose(state.routes)
  const next = { ...state, routes, index: routes.length - 1 } as typeof state
  navigationRef.dispatch({ ...CommonActions.reset(next), target: state.key })
}

/** Opens a stack above the newest `below`, in place of everything that was above it. */
export const replaceAbove = <Name extends keyof Routes>(below: keyof Routes, ...[name, params]: Arguments<Name>) =>
  showStacks(routes => {
    const remaining = routes.slice(0, routes.findLastIndex(route => route.name === below) + 1)
    return [...(remaining.length ? remaining : routes.slice(0, -1)), { name, params }]
  })

/** Closes all stacks from this index on. */
export const closeStacksFrom = (place: number) => showStacks(routes => routes.slice(0, place))

/** Merges parameters into a screen further down on the current stack, without opening it. */
export const setParamsBelow = (screen: string, params: object) => {
  const stack = navigationRef.isReady() ? topRoute()?.state : undefined
  const below = stack?.routes.findLast(
    ({ name }, index) => name === screen && index < (stack.index ?? stack.routes.length - 1),
  )
  if (below) navigationRef.dispatch({ ...CommonActions.setParams(params), source: below.key })
}

/** Goes back and merges these parameters into those of the screen below. Returns false when there is none. */
export const goBackWith = (params: object) => {
  if (!navigationRef.isReady()) return false
  const stack = topRoute()?.state
  const below = stack?.routes[(stack.index ?? stack.routes.length - 1) - 1]
  if (!below) return false
  navigationRef.dispatch({ ...CommonActions.setParams(params), source: below.key })
  navigationRef.goBack()
  return true
}

/** Closes several screens of the current stack at once, but never its first one. */
export const closeScreens = (count: number) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count))
}
