import { Linking } from 'react-native'

/** Opens a web address, a mail or a call. Nothing happens on a device that can't. */
export const openAddress = (address: string) => void Linking.openURL(address).catch(() => undefined)
