import { createNavigationContainerRef, StackActions } from '@react-navigation/native'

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

/**
 * Opens a screen above everything that stands. Use it to ask for something on the way: `openScreen` would go back to a
 * stack that already stands further down, and close what lies above it.
 */
export const pushScreen = <Name extends keyof Routes>(...[name, params]: Arguments<Name>) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params as object | undefined))
}

export const goBack = () => {
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
}

/** Closes several screens of the stack that shows at once; its first screen stays. */
export const closeScreens = (count: number) => {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.pop(count))
}
