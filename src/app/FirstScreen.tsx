import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { wait } from '@/platform/wait'

import { LoadingScreen } from './LoadingScreen'
import { StartScreen, type WayIn } from './sign-in/StartScreen'
import { startUp } from './startUp'

type App = ComponentType

declare global {
  interface Window {
    /** The page finds it out before any script of the app runs. */
    mayBeSignedIn: boolean
  }
}

// The page's first import(): scripts/chunks.cjs takes what it brings for the app.
const loadApp = async (): Promise<App> => {
  try {
    return (await import('./App')).App
  } catch {
    await wait(1000)
    return loadApp()
  }
}

/** The click follows shortly after the finger or the button has gone up. */
const CLICK_FOLLOWS_MS = 100

/**
 * The browser's way in. A signed-out person sees the start screen at once, while the app itself loads behind it and
 * takes its place when it is ready. Whoever is signed in waits without it, so that no start screen flashes up.
 */
export const FirstScreen = () => {
  const [App, setApp] = useState<App>()
  const [isReady, setReady] = useState(false)
  const signedIn = window.mayBeSignedIn
  const [wayIn, setWayIn] = useState<WayIn>()

  // A press ends where it began, so the start screen stays under a finger until it has let go.
  const [isHeld, setHeld] = useState(false)
  const letGo = useRef<ReturnType<typeof setTimeout>>(undefined)
  const hold = () => {
    clearTimeout(letGo.current)
    setHeld(true)
  }
  const release = () => {
    clearTimeout(letGo.current)
    letGo.current = setTimeout(() => setHeld(false), CLICK_FOLLOWS_MS)
  }

  const openPressed = useEffectEvent(() => wayIn && startUp.openWayIn(wayIn))

  useEffect(() => {
    const stopWaiting = startUp.whenReady(() => {
      openPressed()
      setReady(true)
    })
    // The start screen's picture and its first frame go first.
    const timer = setTimeout(
      async () => {
        const Loaded = await loadApp()
        setApp(() => Loaded)
      },
      signedIn ? 0 : 300,
    )
    return () => {
      stopWaiting()
      clearTimeout(timer)
    }
  }, [signedIn])

  return (
    <>
      {App && <App />}
      {(!isReady || isHeld) && (
        <View onPointerDown={hold} onPointerLeave={release} onPointerUp={release} style={StyleSheet.absoluteFill}>
          {signedIn ? (
            <LoadingScreen />
          ) : (
            <StartScreen open={way => (isReady ? startUp.openWayIn(way) : setWayIn(way))} opening={wayIn} />
          )}
        </View>
      )}
    </>
  )
}
