import { createContext, type ReactNode, useContext, useEffect, useReducer, useRef } from 'react'
import { useDispatch } from 'react-redux'

import { forgetPictures } from '@/platform/forgetPictures'
import { notifySignedOut } from '@/platform/session'
import type { AuthState } from '@/services/records/auth'
import { clearPersonalData } from '@/services/store/clearPersonalData'

type Auth = {
  auth: AuthState
  /** Shallow merge. */
  updateAuth: (changes: Partial<AuthState>) => void
}

export const AuthContext = createContext<Auth | null>(null)

const undecided: AuthState = { isSignIn: false, isSignOut: false, isInvitesChecked: false, isNewAlerts: false }

const merge = (auth: AuthState, changes: Partial<AuthState>): AuthState => ({
  ...auth,
  // The Alerts dot belongs to the previous user.
  ...(changes.isSignOut && { isNewAlerts: false }),
  ...changes,
})

/** Signed out, with no sign-in running. */
export const isSignedOut = ({ isSignIn, isSignOut, isLoading }: AuthState) => !isSignIn && isSignOut && !isLoading

/** Holds the auth state and clears all personal data at sign-out. */
export const AuthProvider = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch()
  const [auth, updateAuth] = useReducer(merge, undecided)

  const wasSignedIn = useRef(false)
  useEffect(() => {
    if (auth.isSignIn) wasSignedIn.current = true
    if (!isSignedOut(auth)) return
    clearPersonalData(dispatch)
    if (!wasSignedIn.current) return
    wasSignedIn.current = false
    notifySignedOut()
    forgetPictures().catch(error => console.warn('Cached pictures could not be removed:', error))
  }, [auth, dispatch])

  return <AuthContext value={{ auth, updateAuth }}>{children}</AuthContext>
}

export const useAuthContext = () => {
  const context = useContext(AuthContext)
  if (!context) throw new Error('authContext has to be used within <AuthContext.Provider>')
  return context
}
