import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'

export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>()

type Routes = ReactNavigation.RootParamList

// A tuple that makes the parameters optional where the route has none or only optional ones.
type Arguments<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name]]
  : [name: Name, params: Routes[Name]]

type Target = { screen?: string; params?: object; pop?: boolean; merge?: boolean }

// Left alone, the navigation library pushes a second copy of a screen that already stands on the stack.
export const returning = (params: object | undefined): object | undefined => {
  const target = params as Target | undefined
  return target?.screen ? { ...target, params: returning(target.params), pop: true } : params
}

/**
 * Opens a screen by its root route. A screen that already stands on a stack comes back with the new parameters;
 * any other one is pushed. Nested screens are named in the parameters: `openScreen('TripsStack', { screen, params })`.
 */
export const openScreen = <Name extends keyof Routes>(...[name, params]: Arguments<Name>) => {
  if (!navigationRef.isReady()) return
  // The library's types can't follow a name that is still open here; the caller's are checked above.
  const navigate = navigationRef.navigate as (name: string, params?: object, options?: { pop: boolean }) => void
  navigate(name, returning(params as object | undefined), { pop: true })
}

const topRoute = () => navigationRef.getRootState()?.routes.at(-1)

const DOUBLE_PRESS_MS = 500
let pushedAt = 0

/** The second press of a double one can come before the new screen takes the touches. */
const isPushedTwice = (name: string, params: Target | undefined) => {
  const top = topRoute()
  const isOnTop = top?.name === name && (top.params as Target | undefined)?.screen === params?.screen
  const now = Date.now()
  if (isOnTop && now - pushedAt < DOUBLE_PRESS_MS) return true
  pushedAt = now
  return false
}

/**
 * Opens a screen above everything that stands. Use it to ask for something on the way: `openScreen` would go back to a
 * stack that already stands further down, and close what lies above it.
 */
export const pushScreen = <Name extends keyof Routes>(...[name, params]: Arguments<Name>) => {
  if (!navigationRef.isReady() || isPushedTwice(name, params as Target | undefined)) return
  navigationRef.dispatch(StackActions.push(name, params as object | undefined))
}

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Tells that the stack which shows now has gone, however people leave it: by an arrow, the system's Back or a tab. */
export const onceTopIsGone = (tell: () => void) => {
  const key = topRoute()?.key
  const stop = navigationRef.addListener('state', () => {
    if (navigationRef.getRootState()?.routes.some(route => route.key === key)) return
    stop()
    tell()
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

/** Opens one more copy of a screen on the stack that shows, where `openScreen` would go back to the one that stands. */
export const pushInStack = <Stack extends OwnStack, Screen extends string & StackRoutes<Stack>>(
  _stack: Stack,
  screen: Screen,
  params?: ScreenParams<Stack, Screen>,
) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(screen, params as object | undefined))
}

/** Opens a screen in the place of the one that shows, so that Back doesn't lead to that one again. */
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

/** Opens a stack right above the newest `below`, in the place of all that lay there. */
export const replaceAbove = <Name extends keyof Routes>(below: keyof Routes, ...[name, params]: Arguments<Name>) =>
  showStacks(routes => {
    const kept = routes.slice(0, routes.findLastIndex(route => route.name === below) + 1)
    return [...(kept.length ? kept : routes.slice(0, -1)), { name, params }]
  })

/** Closes the stacks from this place on, however much is open in them. */
export const closeStacksFrom = (place: number) => showStacks(routes => routes.slice(0, place))

/** Leaves everything that stands for one tab, with nothing to go back to. */
export const resetToTab = (screen: StackRoutes<'TabNavigator'>) => {
  if (navigationRef.isReady()) {
    navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'TabNavigator', params: { screen } }] }))
  }
}

/** Gives further parameters to a screen that stands further down on the stack that shows, and leaves it there. */
export const tellScreenBelow = (screen: string, params: object) => {
  const stack = navigationRef.isReady() ? topRoute()?.state : undefined
  const below = stack?.routes.findLast(
    ({ name }, index) => name === screen && index < (stack.index ?? stack.routes.length - 1),
  )
  if (below) navigationRef.dispatch({ ...CommonActions.setParams(params), source: below.key })
}

/** Goes back to the screen below, which keeps its parameters and gets these besides. Answers whether there is one. */
export const goBackWith = (params: object) => {
  if (!navigationRef.isReady()) return false
  const stack = topRoute()?.state
  const below = stack?.routes[(stack.index ?? stack.routes.length - 1) - 1]
  if (!below) return false
  navigationRef.dispatch({ ...CommonActions.setParams(params), source: below.key })
  navigationRef.goBack()
  return true
}

/** Closes several screens of the stack that shows at once; its first screen stays. */
export const closeScreens = (count: number) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count))
}
