import { AccessibilityInfo, Platform } from 'react-native'

/** `aria-live` has no effect on iOS. */
export const announce = (text: string) => {
  if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
}
