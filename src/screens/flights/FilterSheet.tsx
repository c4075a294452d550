/*
 * Provides the common frame of the filter and sort sheets: a title, the content of the particular
 * sheet, and a footer with "Done" and an optional "Reset". The choice itself is held by the sheet
 * that uses the frame, which passes in `onDone` to apply it and `reset` to change it. "Done" also
 * asks the results list to scroll to its top, through a flag in the store.
 */
import type { ReactNode, RefObject } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import type { SheetRef } from '@/platform/sheet'
import { shouldScrollUp } from '@/services/store/activitiesSlice'
import { useAppDispatch } from '@/services/store/hooks'
import { BottomSheetModal, Button, Text } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  /**
   * Has to be a ref object and not a callback ref, because "Done" reads `ref.current` to dismiss
   * the sheet.
   */
  ref: RefObject<SheetRef | null>
  title: string
  /** Percentage of the screen height: "45%". */
  height: string
  /** Applies the pending choice. */
  onDone: () => void
  /** Changes the pending choice only. */
  reset?: { isDisabled: boolean; onPress: () => void }
  /**
   * Gets the space between title and footer; content that may grow longer has to scroll by itself.
   */
  children: ReactNode
}

/** Frame of the filter and sort sheets; "Done" applies the pending choice. */
export const FilterSheet = ({ ref, title, height, onDone, reset, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const dispatch = useAppDispatch()
  return (
    <BottomSheetModal accessibilityLabel={title} closeLeft ref={ref} snapPoints={[height]} withCloseButton>
      <View style={styles.sheet}>
        <Text h5 role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.content}>{children}</View>
        <View style={[styles.footer, { paddingBottom: bottom + normalize(8) }]}>
          {reset ? (
            <Pressable
              aria-disabled={reset.isDisabled}
              disabled={reset.isDisabled}
              hitSlop={10}
              onPress={reset.onPress}
              role="button"
              style={({ pressed }) => [styles.reset, (reset.isDisabled || pressed) && styles.faded]}
            >
              <Text h6 style={styles.resetText}>
                Reset
              </Text>
            </Pressable>
          ) : null}
          <Button
            fullWidth={!reset}
            onPress={() => {
              // The choice is stored before the scroll request and the dismissal. "Done" is the
              // one place in the frame that calls `onDone`, so closing the sheet with the close
              // button applies nothing from here.
              onDone()
              // Followed by the results screen that has the focus, which then lowers the flag
              // again.
              dispatch(shouldScrollUp(true))
              ref.current?.dismiss()
            }}
            style={reset ? styles.done : styles.wide}
            text="Done"
          />
        </View>
      </View>
    </BottomSheetModal>
  )
}

/**
 * `minHeight: 0` lets the content shrink below its natural height, so a long list scrolls inside
 * it instead of pushing the footer out of the sheet. `wide` lets "Done" fill the row when there is
 * no "Reset".
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { fontWeight: '700', marginBottom: normalize(12), textAlign: 'center' },
  content: { flex: 1, minHeight: 0 },
  footer: {
    alignItems: 'center',
    borderTopColor: colorPalette.black[300],
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    paddingTop: normalize(8),
  },
  reset: { justifyContent: 'center', minHeight: 44, paddingRight: normalize(16) },
  faded: { opacity: 0.3 },
  resetText: { color: colorPalette.cyan[900], fontWeight: '700' },
  done: { minWidth: normalize(140) },
  wide: { flex: 1 },
})
