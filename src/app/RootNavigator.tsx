import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'

import { navigationRef } from '@/platform/navigation'
import { openAppLinksWith } from '@/platform/pendingLink'
import { followScreens } from '@/platform/screenFocus'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { CircleProvider } from '@/services/contexts/CircleContext'
import { ProfileProvider } from '@/services/contexts/ProfileContext'
import { useAppDispatch } from '@/services/store/hooks'
import { tabBarSlice } from '@/services/store/tabBarSlice'
import { Text } from '@/ui/text/Text'

import { followNavigation, linking, stateOfAddress } from './browserHistory'
import { missingSteps } from './completion/missingSteps'
import { openLink } from './deepLinks'
import { guardScreen } from './ErrorBoundary'
import { isInside } from './isInside'
import { LoadingScreen } from './LoadingScreen'
import type { RootRoutes } from './routes'
import { AuthStack } from './sign-in/AuthStack'
import { signedInScreens } from './signedInScreens'
import { startUp } from './startUp'
import { useAppVersion } from './update/useAppVersion'
import { useSession } from './useSession'

const Stack = createNativeStackNavigator<RootRoutes>()

/** Decides from the sign-in state which screens exist. */
export const RootNavigator = () => {
  const { auth } = useAuthContext()
  const dispatch = useAppDispatch()
  const [initialState] = useState(stateOfAddress)
  const [isReady, setReady] = useState(false)
  useSession()
  useAppVersion()

  useEffect(() => (isReady ? followNavigation() : undefined), [isReady])
  useEffect(() => (isReady ? followScreens() : undefined), [isReady])

  // Links wait until nothing stands before the screens that they lead to.
  const [canOpenLinks, setCanOpenLinks] = useState(false)
  useEffect(() => (canOpenLinks ? openAppLinksWith(openLink) : undefined), [canOpenLinks])

  const isDecided = Boolean(auth.isSignIn || auth.isSignOut)
  useEffect(() => {
    if (isReady && isDecided) startUp.markReady()
  }, [isReady, isDecided])

  const steps = missingSteps(auth.userAttributes)

  // A link or the page's address would lead past what an account lacks. So its steps stand alone at first.
  const userId = auth.isSignIn ? auth.user?.userId : undefined
  const [startedUser, setStartedUser] = useState<string>()
  useEffect(() => setStartedUser(userId), [userId])
  const hasStarted = steps.length === 0 || startedUser === userId

  return (
    <ProfileProvider>
      <CircleProvider>
        <NavigationContainer
          ref={navigationRef}
          linking={linking}
          initialState={initialState}
          fallback={<Text>Loading...</Text>}
          onReady={() => {
            setReady(true)
            setCanOpenLinks(isInside())
          }}
          onStateChange={() => {
            dispatch(tabBarSlice.actions.setTabBarVisible(false))
            setCanOpenLinks(isInside())
          }}
          documentTitle={{ enabled: false }}
        >
          {/* A link that brought a signed-out person opens once its screens exist. */}
          <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_routeNamesChangeBehavior="lastUnhandled">
            {auth.isSignIn ? (
              <>
                {steps.map(step => (
                  <Stack.Screen key={step} name={step} component={signedInScreens[step]} />
                ))}
                {hasStarted && (
                  <>
                    <Stack.Screen name="TabNavigator" component={signedInScreens.TabNavigator} />
                    <Stack.Screen name="CirclesStack" component={signedInScreens.CirclesStack} />
                    <Stack.Screen name="ExploreStack" component={signedInScreens.ExploreStack} />
                    <Stack.Screen name="TripsStack" component={signedInScreens.TripsStack} />
                    <Stack.Screen name="ConfirmAttributeScreen" component={signedInScreens.ConfirmAttributeScreen} />
                    <Stack.Screen name="MenuStack" component={signedInScreens.MenuStack} />
                    <Stack.Screen name="ChooseFare" component={signedInScreens.ChooseFare} layout={guardScreen} />
                    <Stack.Screen name="OnboardingStack" component={signedInScreens.OnboardingStack} />
                  </>
                )}
              </>
            ) : auth.isSignOut ? (
              <Stack.Screen name="AuthStack" component={AuthStack} />
            ) : (
              <Stack.Screen name="LoadingScreen" component={LoadingScreen} />
            )}
          </Stack.Navigator>
        </NavigationContainer>
      </CircleProvider>
    </ProfileProvider>
  )
}
