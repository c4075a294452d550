import { getAndroidId, getIosIdForVendorAsync } from 'expo-application'
import { Platform } from 'react-native'

export const deviceId = async () => (Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId())
