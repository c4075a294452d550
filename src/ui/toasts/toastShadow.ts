import { Platform } from 'react-native'

export const toastShadow = Platform.select({
  ios: {
    shadowColor: 'rgba(2, 29, 73, 0.24)',
    shadowOffset: { height: 8, width: 0 },
    shadowOpacity: 1,
    shadowRadius: 9,
  },
  android: { elevation: 16 },
  default: { boxShadow: '0 8px 18px rgba(2, 29, 73, 0.24)' },
})
