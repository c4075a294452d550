import { AccessibilityInfo, Platform } from 'react-native'

/** Has an iPhone's screen reader tell what changes by itself; elsewhere `aria-live` is enough. */
export const announce = (text: string) => {
  if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
}
