import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { Carousel } from '@/platform/carousel'
import { useAuthContext } from '@/services/contexts/AuthContext'
import { useFirstProfile } from '@/services/contexts/useFirstProfile'
import { AsyncStorageUtils } from '@/services/storage/AsyncStorageUtils'
import { PermissionUtils } from '@/services/utils/PermissionUtils'
import { Button } from '@/ui'
import { ProgressivePaginatedDots } from '@/ui/progress/ProgressivePaginatedDots'
import { colorPalette, normalize } from '@/ui/theme'

import { startWith } from '../completion/startWith'
import { Page1, Page2, Page3 } from './pages'

const pages = [Page1, Page2, Page3]
const LAST = pages.length - 1

/** Onboarding pages, which also request permissions and create the profile. */
export const GettingStartedScreen = () => {
  const { user } = useAuthContext().auth
  const [activePage, setActivePage] = useState(0)

  useEffect(() => {
    if (activePage === 0) void PermissionUtils.checkNotificationPermission()
    if (activePage === LAST) void PermissionUtils.getPermissionsForLocation()
  }, [activePage])

  useFirstProfile()

  const handleFinish = async () => {
    if (user?.userId) {
      await AsyncStorageUtils.setUserConfig(user.userId, 'GET_STARTED', true).catch(() => {
        // If storing fails, onboarding shows again.
      })
    }
    startWith('TabNavigator')
  }

  const handleNext = () => {
    if (activePage < LAST) setActivePage(activePage + 1)
    else void handleFinish()
  }

  return (
    <SafeAreaView style={styles.screen}>
      <LinearGradient
        colors={[colorPalette.navyBlue[100], colorPalette.white]}
        // Ends above the buttons, one of which is white.
        locations={[0, 0.8]}
        style={[StyleSheet.absoluteFill, styles.sky]}
      />
      <Carousel page={activePage} onPage={setActivePage} style={styles.pages}>
        {pages.map((Page, index) => (
          <Page key={index} />
        ))}
      </Carousel>
      <View style={styles.footer}>
        <ProgressivePaginatedDots pages={pages} activePage={activePage} />
        <View>
          <Button text="Next" fullWidth onPress={handleNext} />
          <Button text="Skip" type="tertiary" fullWidth onPress={handleFinish} />
        </View>
      </View>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colorPalette.white,
  },
  sky: {
    opacity: 0.4,
  },
  pages: {
    flexBasis: 0,
    flexGrow: 1,
  },
  footer: {
    gap: normalize(20),
    paddingHorizontal: normalize(30),
    paddingBottom: normalize(12),
  },
})
