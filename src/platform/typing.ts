import { TextInput } from 'react-native'

/** Somebody is writing in a field. */
export const isTyping = () => TextInput.State.currentlyFocusedInput() != null
