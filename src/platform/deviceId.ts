import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'

/** Tells this device from the person's others. */
export const deviceId = async () => (Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId())
