import { useEffect, useEffectEvent, useId, useRef, useState, useSyncExternalStore } from 'react'
import { Modal, ScrollView, StyleSheet, View } from 'react-native'

import { answerAlert, closeAlert, currentAlert, isCancel, type QueuedAlert, subscribeToAlerts } from '@/platform/alert'
import { elementOf } from '@/platform/browser/elementOf'
import { prefersReducedMotion } from '@/platform/browser/prefersReducedMotion'
import { closeTopOverlay, countOverlays, onOverlayChange } from '@/platform/overlayStack'
import { isTyping } from '@/platform/typing'
import { Button } from '@/ui/button/Button'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { Text } from '@/ui/text/Text'
import { colorPalette } from '@/ui/theme/colorPalette'
import { normalize } from '@/ui/theme/normalize'

/** Renders the queue of `showAlert` one by one, above sheets and toasts. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(subscribeToAlerts, currentAlert)
  const [timesCovered, setTimesCovered] = useState(0)
  return alert ? (
    <Modal
      key={`${alert.id} ${timesCovered}`}
      animationType="none"
      aria-label={alert.title}
      onRequestClose={closeTopOverlay}
      transparent
    >
      <Dialog alert={alert} onCovered={() => setTimesCovered(timesCovered + 1)} />
    </Modal>
  ) : null
}

/** Two buttons with longer labels don't fit side by side. */
const LONG_WORDS = 11

type Props = {
  alert: QueuedAlert
  /** An overlay opened later is below the alert, but would get Back, the keyboard and screen readers. */
  onCovered: () => void
}

const Dialog = ({ alert, onCovered }: Props) => {
  const { title, message, buttons, options } = alert
  const card = useRef<View>(null)
  const main = useRef<View>(null)
  const mainButton = buttons.findLast(button => !isCancel(button)) ?? buttons.at(-1)
  const messageId = useId()
  const isColumn = buttons.length > 2 || buttons.some(({ text }) => text.length > LONG_WORDS)
  const ordered = [...buttons].sort((a, b) => (Number(isCancel(b)) - Number(isCancel(a))) * (isColumn ? -1 : 1))

  const close = () => {
    if (!options.onlyButtonCloses) closeAlert(alert)
  }
  useClosedByBack(close)

  const covered = useEffectEvent(onCovered)
  useEffect(() => {
    let place = countOverlays()
    return onOverlayChange(() => {
      if (countOverlays() > place) covered()
      place = Math.min(place, countOverlays())
    })
  }, [])

  useEffect(() => {
    const element = elementOf(card.current)
    if (!element) return
    appear(element)
    const dialog = element.closest('[aria-modal]')
    dialog?.setAttribute('role', 'alertdialog')
    if (message) dialog?.setAttribute('aria-describedby', messageId)
    // While the user is typing no button is focused, since the next space would press it.
    if (isTyping()) return
    const focusMain = () => elementOf(main.current)?.querySelector<HTMLElement>('[role="button"]')?.focus()
    // The dialog first focuses the card. It would focus the first button if the card lost the focus at once.
    element.addEventListener('focusin', () => queueMicrotask(focusMain), { once: true })
  }, [message, messageId])

  return (
    <View style={styles.screen}>
      <View
        aria-hidden
        onResponderRelease={close}
        onStartShouldSetResponder={() => true}
        style={[StyleSheet.absoluteFill, styles.dim]}
      />
      <View ref={card} style={styles.card} tabIndex={-1}>
        <ScrollView style={styles.texts}>
          <Text h6 role="heading" style={styles.title}>
            {title}
          </Text>
          {message ? (
            <Text body_1 id={messageId} style={styles.message}>
              {message}
            </Text>
          ) : null}
        </ScrollView>
        <View style={!isColumn && styles.row}>
          {ordered.map((button, index) => (
            <View key={index} ref={button === mainButton ? main : undefined} style={!isColumn && styles.half}>
              <Button
                fullWidth
                onPress={() => answerAlert(alert, button)}
                text={button.text}
                type={button.style === 'destructive' ? 'error' : isCancel(button) ? 'tertiary' : 'primary'}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  )
}

const ABOVE_TOASTS = '30000'

const appear = (card: HTMLElement) => {
  const layer = card.closest<HTMLElement>('body > div')
  if (layer) Object.assign(layer.style, { position: 'relative', zIndex: ABOVE_TOASTS })
  card.animate([{ opacity: 0, transform: 'scale(0.94)' }, {}], {
    duration: prefersReducedMotion() ? 0 : 160,
    easing: 'ease-out',
  })
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(32) },
  dim: { backgroundColor: colorPalette.black[900], opacity: 0.5 },
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 20,
    boxShadow: '0 12px 32px rgba(2, 29, 73, 0.24)',
    maxHeight: '100%',
    maxWidth: 340,
    padding: 20,
    paddingBottom: 12,
    width: '100%',
  },
  texts: { flexGrow: 0, marginBottom: 14 },
  title: { fontSize: 18, fontWeight: '700', lineHeight: 24, textAlign: 'center' },
  message: { color: colorPalette.black[500], marginTop: 6, textAlign: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
})
