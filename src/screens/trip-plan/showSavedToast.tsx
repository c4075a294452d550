import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'
import { hideToast, SUCCESS_BACKGROUND, showToast } from '@/ui/toasts/showToast'

type Props = {
  isAdded: boolean
  message: ReactNode
  mark: () => ReactNode
  onView: () => void
  position?: 'top' | 'bottom'
}

export const savedPrefix = (isAdded: boolean) => (isAdded ? 'Saved to: ' : 'Removed from: ')

/** "Rome, Oslo, and other Trips" */
export const listOf = ([first, second, ...others]: string[]) =>
  [first, second, others.length ? 'and other Trips' : undefined].filter(Boolean).join(', ')

export const showSavedToast = ({ isAdded, message, mark, onView, position = 'bottom' }: Props) =>
  showToast({
    position,
    topOffset: position === 'top' ? 55 : 0,
    props: {
      backgroundColor: SUCCESS_BACKGROUND,
      leftIcon: mark,
      messageComponent: () => message,
      rightSide: isAdded
        ? () => (
            <Text
              body_1
              onPress={() => {
                hideToast()
                onView()
              }}
              style={styles.view}
            >
              View
            </Text>
          )
        : () => <Icon accessibilityLabel="Close" name="Close" onPress={hideToast} size={normalize(16)} />,
    },
  })

const styles = StyleSheet.create({
  view: { fontWeight: '700', paddingVertical: 10, textDecorationLine: 'underline' },
})
