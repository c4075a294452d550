import { getFocusedRouteNameFromRoute, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'

import { useStatusBarStyle } from '@/platform/lightStatusBar'
import { navigationRef } from '@/platform/navigation'
import { openAppLinksWith } from '@/platform/pendingLink'
import { followScreens } from '@/platform/screenFocus'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { CircleProvider } from '@/services/contexts/CircleContext'
import { ProfileProvider } from '@/services/contexts/ProfileContext'
import { useAppDispatch } from '@/services/store/hooks'
import { setTabBarVisible } from '@/services/store/tabBarSlice'
import { Text } from '@/ui/text/Text'

import { followNavigation, linking, stateOfUrl } from './browserHistory'
import { missingSteps } from './completion/missingSteps'
import { openLink } from './deepLinks'
import { guardScreen } from './ErrorBoundary'
import { isPastOnboarding } from './isPastOnboarding'
import { LoadingScreen } from './LoadingScreen'
import type { RootRoutes } from './routes'
import { AuthStack } from './sign-in/AuthStack'
import { signedInScreens } from './signedInScreens'
import { stackOptions } from './stackOptions'
import { startUp } from './startUp'
import { useAppVersion } from './update/useAppVersion'
import { useSession } from './useSession'

const Stack = createNativeStackNavigator<RootRoutes>()

export const RootNavigator = () => {
  const { auth } = useAuthContext()
  const dispatch = useAppDispatch()
  const [initialState] = useState(stateOfUrl)
  const [isReady, setReady] = useState(false)
  const statusBarStyle = useStatusBarStyle()
  useSession()
  useAppVersion()

  useEffect(() => (isReady ? followNavigation() : undefined), [isReady])
  useEffect(() => (isReady ? followScreens() : undefined), [isReady])

  // Links are queued until account completion and onboarding are done.
  const [canOpenLinks, setCanOpenLinks] = useState(false)
  useEffect(() => (canOpenLinks ? openAppLinksWith(openLink) : undefined), [canOpenLinks])

  const isDecided = Boolean(auth.isSignIn || auth.isSignOut)
  useEffect(() => {
    if (isReady && isDecided) startUp.markReady()
  }, [isReady, isDecided])

  const steps = missingSteps(auth.userAttributes, auth.user)

  // A deep link would bypass the completion steps, so at first only their screens are registered.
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
            setCanOpenLinks(isPastOnboarding())
          }}
          onStateChange={() => {
            dispatch(setTabBarVisible(false))
            setCanOpenLinks(isPastOnboarding())
          }}
          documentTitle={{ enabled: false }}
        >
          {/* A deep link opened while signed out is kept until its route is registered. */}
          <Stack.Navigator
            screenOptions={{ ...stackOptions, statusBarStyle }}
            UNSTABLE_routeNamesChangeBehavior="lastUnhandled"
          >
            {auth.isSignIn ? (
              <>
                {steps.map(step => (
                  <Stack.Screen key={step} name={step} component={signedInScreens[step]} />
                ))}
                {hasStarted && (
                  <>
                    <Stack.Screen name="TabNavigator" component={signedInScreens.TabNavigator} />
                    <Stack.Screen name="CirclesStack" component={signedInScreens.CirclesStack} />
                    <Stack.Screen
                      name="ExploreStack"
                      component={signedInScreens.ExploreStack}
                      // A back swipe that the focused screen ignores would otherwise close the whole stack.
                      options={({ route }) => ({
                        gestureEnabled: getFocusedRouteNameFromRoute(route) !== 'ExploreFlights',
                      })}
                    />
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
