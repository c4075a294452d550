import type { SignInChoice } from './sign-in/StartScreen'

// Part of the browser's first chunk: keep it small and without runtime imports.
const waiting = new Set<() => void>()
let isReady = false
let openChoice = (_choice: SignInChoice) => {}

/** Connects the browser's start screen to the app that loads behind it. */
export const startUp = {
  whenReady: (listener: () => void) => {
    if (isReady) listener()
    else waiting.add(listener)
    return () => void waiting.delete(listener)
  },
  markReady: () => {
    if (isReady) return
    isReady = true
    waiting.forEach(listener => listener())
    waiting.clear()
  },
  /** Opens the screen whose button was pressed before the app had loaded. */
  openChoice: (choice: SignInChoice) => openChoice(choice),
  onOpenChoice: (open: (choice: SignInChoice) => void) => {
    openChoice = open
  },
}
