import share from '@assets/marks/ShareBlack.png'
import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'

import { HeaderStack, LoadingSpinner } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  title: string
  /** The back arrow opens the Trips tab. */
  goToTrips: boolean
}

export const LoaderScreen = ({ title, goToTrips }: Props) => (
  <View style={styles.page}>
    <HeaderStack
      backgroundColor={colorPalette.cyan[900]}
      goToTrips={goToTrips}
      headerName={title}
      leftIconColor={colorPalette.white}
      rightIcon={<Image source={share} style={styles.share} />}
      textColor={colorPalette.white}
    />
    <View accessible aria-busy aria-label="Loading the booking" role="progressbar" style={styles.spinner}>
      <LoadingSpinner color={colorPalette.cyan[900]} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { backgroundColor: colorPalette.white, flex: 1 },
  share: { height: normalize(30), width: normalize(30) },
  spinner: { alignItems: 'center', flex: 1, justifyContent: 'center' },
})
