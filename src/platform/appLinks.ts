import { Linking } from 'react-native'

/** Opens a link of the app itself: the system hands it back, and the navigation opens the screen behind it. */
export const openAppLink = async (link: string) => {
  if (await Linking.canOpenURL(link)) await Linking.openURL(link)
}
