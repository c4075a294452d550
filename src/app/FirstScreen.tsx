import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { wait } from '@/platform/wait'

import { LoadingScreen } from './LoadingScreen'
import { type SignInChoice, StartScreen } from './sign-in/StartScreen'
import { startUp } from './startUp'

type App = ComponentType

declare global {
  interface Window {
    /** Set by an inline script before the app's scripts run. */
    mayBeSignedIn: boolean
  }
}

const loadApp = async (): Promise<App> => {
  try {
    return (await import('./App')).App
  } catch {
    await wait(1000)
    return loadApp()
  }
}

/** Delay between pointerup and click. */
const CLICK_DELAY_MS = 100

/**
 * Browser entry. A signed-out user sees the start screen at once while the app loads behind it; a signed-in user sees
 * the loading screen.
 */
export const FirstScreen = () => {
  const [App, setApp] = useState<App>()
  const [isReady, setReady] = useState(false)
  const signedIn = window.mayBeSignedIn
  const [pressedChoice, setPressedChoice] = useState<SignInChoice>()

  // Keep the start screen mounted during a press, so that its click isn't lost.
  const [isHeld, setHeld] = useState(false)
  const releaseTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const hold = () => {
    clearTimeout(releaseTimer.current)
    setHeld(true)
  }
  const release = () => {
    clearTimeout(releaseTimer.current)
    releaseTimer.current = setTimeout(() => setHeld(false), CLICK_DELAY_MS)
  }

  const openPressed = useEffectEvent(() => pressedChoice && startUp.openChoice(pressedChoice))

  useEffect(() => {
    const stopWaiting = startUp.whenReady(() => {
      openPressed()
      setReady(true)
    })
    // Render the start screen and its picture before loading the app.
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
            <StartScreen
              open={choice => (isReady ? startUp.openChoice(choice) : setPressedChoice(choice))}
              opening={pressedChoice}
            />
          )}
        </View>
      )}
    </>
  )
}
