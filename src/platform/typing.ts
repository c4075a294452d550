import { Keyboard } from 'react-native'

/** React Native still reports a text field as focused after its screen was unmounted. */
export const isTyping = () => Keyboard.isVisible()
