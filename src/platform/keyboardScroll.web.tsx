import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'

import type { KeyboardScrollViewProps } from './keyboardScrollTypes'

/** Browsers keep the focused field in view by themselves. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => children

export const KeyboardScrollView = ({ bottomOffset: _, ...props }: KeyboardScrollViewProps) => <ScrollView {...props} />

export const AboveKeyboard = View
export const KeyboardFooter = View
