import { Linking } from 'react-native'

/** Opens web, mail and phone addresses. Devices without a matching app ignore it. */
export const openAddress = (address: string) => void Linking.openURL(address).catch(() => undefined)
