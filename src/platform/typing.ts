import { Keyboard } from 'react-native'

/** Somebody is writing in a field. React Native still counts one as focused that has left with its screen. */
export const isTyping = () => Keyboard.isVisible()
