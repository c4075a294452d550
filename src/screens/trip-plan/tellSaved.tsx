import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { hideToast, showToast, WARM_FACE } from '@/ui/toasts/showToast'

type Told = {
  isAdded: boolean
  /** Where the offer went, or where it was taken from. */
  place: ReactNode
  mark: () => ReactNode
  onView: () => void
  position?: 'top' | 'bottom'
}

/** "Rome, Oslo, and other Trips" */
export const listOf = ([first, second, ...others]: string[]) =>
  [first, second, others.length ? 'and other Trips' : undefined].filter(Boolean).join(', ')

export const tellSaved = ({ isAdded, place, mark, onView, position = 'bottom' }: Told) =>
  showToast({
    position,
    topOffset: position === 'top' ? 55 : 0,
    props: {
      backgroundColor: WARM_FACE,
      leftIcon: mark,
      messageComponent: () => (
        <>
          {isAdded ? 'Saved to: ' : 'Removed from: '}
          {place}
        </>
      ),
      // Without a trip to view it can be closed.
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
        : undefined,
    },
  })

const styles = StyleSheet.create({
  view: { fontWeight: '700', paddingVertical: 10, textDecorationLine: 'underline' },
})
