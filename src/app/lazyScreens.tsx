import { NavigationContext } from '@react-navigation/native'
import { type ComponentType, use, useEffect, useState } from 'react'

import { wait } from '@/platform/wait'
import { HeaderStack } from '@/ui/headers/HeaderStack'

import { LoadingScreen } from './LoadingScreen'

const features: (() => Promise<unknown>)[] = []

/** Preloads all features one after the other, in the order of registration. */
export const loadFeatures = async () => {
  for (const load of features) {
    await load()
    await wait(50)
  }
}

/** Back control of a screen that is still loading. Tab screens have the tab bar. */
const BackHeader = () => {
  const navigation = use(NavigationContext)
  return navigation?.getState().type === 'stack' && navigation.canGoBack() ? <HeaderStack /> : null
}

/**
 * Loads a feature's screens from a chunk of their own, so that the first load stays small. Until then a screen shows
 * the loading indicator.
 */
export const lazyScreens = <Screens extends object>(load: () => Promise<Screens>) => {
  let screens: Screens | undefined
  let loading: Promise<Screens> | undefined

  const tryToLoad = async (): Promise<Screens> => {
    try {
      return (screens = await load())
    } catch (error) {
      console.warn('A part of the app could not be loaded yet.', error)
      await wait(1000)
      return tryToLoad()
    }
  }
  const get = () => (loading ??= tryToLoad())
  features.push(get)

  return <Name extends keyof Screens>(name: Name) => {
    const LazyScreen = (props: object) => {
      // The React Compiler breaks components that are created in a function.
      'use no memo'
      const [loaded, setLoaded] = useState(screens)
      useEffect(() => {
        if (!loaded) void get().then(setLoaded)
      }, [loaded])
      const Screen = loaded?.[name] as ComponentType<object> | undefined
      return Screen ? <Screen {...props} /> : <LoadingScreen header={<BackHeader />} />
    }
    return LazyScreen as Screens[Name]
  }
}
