import { NavigationContext } from '@react-navigation/native'
import { type ComponentType, use, useEffect, useState } from 'react'

import { wait } from '@/platform/wait'
import { HeaderStack } from '@/ui/headers/HeaderStack'

import { LoadingScreen } from './LoadingScreen'

const features: (() => Promise<unknown>)[] = []

/** Loads all features behind the tab bar, one after the other, in the order in which the stacks name them. */
export const loadFeatures = async () => {
  for (const load of features) {
    await load()
    await wait(50)
  }
}

/** Out of a screen that hasn't come yet. The tabs stand beside theirs. */
const WayOut = () => {
  const navigation = use(NavigationContext)
  return navigation?.getState().type === 'stack' && navigation.canGoBack() ? <HeaderStack /> : null
}

/**
 * The screens of a feature that has a file of its own in the browser, so that the start stays as fast whatever is added.
 * A screen that is opened before its feature has come shows the loading mark until then.
 */
export const lazyScreens = <Screens extends object>(load: () => Promise<Screens>) => {
  let screens: Screens | undefined
  let loading: Promise<Screens> | undefined

  const tryToLoad = async (): Promise<Screens> => {
    try {
      await import('./sharedByFeatures')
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
    const Later = (props: object) => {
      // The compiler loses components that a function makes.
      'use no memo'
      const [loaded, setLoaded] = useState(screens)
      useEffect(() => {
        if (!loaded) void get().then(setLoaded)
      }, [loaded])
      const Screen = loaded?.[name] as ComponentType<object> | undefined
      return Screen ? <Screen {...props} /> : <LoadingScreen wayOut={<WayOut />} />
    }
    return Later as Screens[Name]
  }
}
