import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native'

import type { FieldAreaProps } from './FieldArea'

type KeyEvent = { key: string; preventDefault: () => void }

/**
 * What lies around a text box. An opener is a button for the keyboard and for screen readers; its text box only shows
 * the value. Around a text box that people type into there is nothing to press.
 */
export const FieldArea = ({ isOpener, label, value, onTouch, onFocus, onPress, children }: FieldAreaProps) => {
  if (!isOpener) return <View>{children}</View>
  const touches = {
    onMouseDown: (event: GestureResponderEvent) => {
      onTouch(event)
      // Otherwise the text box takes the focus.
      event.preventDefault()
      ;(event.currentTarget as unknown as HTMLElement).focus({ preventScroll: true })
    },
    onClick: (event: GestureResponderEvent) => {
      onTouch(event)
      onPress?.()
    },
    onKeyDown: (event: KeyEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return
      event.preventDefault()
      onPress?.()
    },
    // Only the keyboard needs to see where it is: a sheet that closes gives the focus back to its opener too.
    onFocus: ({ currentTarget }: { currentTarget: HTMLElement }) =>
      currentTarget.matches(':focus-visible') && onFocus(),
    onBlur: onTouch,
  } as unknown as ViewProps
  return (
    <View
      {...touches}
      aria-label={value ? `${label}: ${value}` : label}
      // Asked for by property, the toolkit would make a real button, which can't hold a text box.
      ref={view => (view as unknown as HTMLElement | null)?.setAttribute('role', 'button')}
      style={styles.opener}
      tabIndex={0}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ opener: { cursor: 'pointer', outlineWidth: 0 } })
