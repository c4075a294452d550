import { useEffect, useEffectEvent } from 'react'
import { Modal, ScrollView, StyleSheet, View } from 'react-native'

import { closeOnBack, closeTop } from '@/platform/backHandlers'
import { Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { isLast: boolean; onSkip: () => void; onClose: () => void }

/** Asks before an item of the plan is left out: the walk doesn't come back to it. */
export const SkipDialog = ({ isLast, onSkip, onClose }: Props) => {
  const title = isLast
    ? 'Are you sure you want to skip this activity, and end Plan checkout'
    : 'Are you sure you want to skip this activity?'
  const close = useEffectEvent(onClose)
  useEffect(() => closeOnBack(() => close()), [])

  return (
    <Modal animationType="fade" aria-label={title} onRequestClose={closeTop} transparent>
      <View style={styles.screen}>
        <View
          aria-hidden
          onResponderRelease={onClose}
          onStartShouldSetResponder={() => true}
          style={[StyleSheet.absoluteFill, styles.dim]}
        />
        <View style={styles.card}>
          <View style={styles.close}>
            <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(18)} />
          </View>
          <ScrollView style={styles.texts}>
            <Text h5 role="heading" style={styles.title}>
              {title}
            </Text>
            <Text body_1 style={styles.text}>
              Once skipped, you can&apos;t return to this item during checkout. You can book this item from the Plan anytime.
            </Text>
          </ScrollView>
          <Button fullWidth onPress={onSkip} text={isLast ? 'Skip and end checkout' : 'Skip and go to next item'} />
          <Button fullWidth onPress={onClose} text="Cancel" type="secondary" />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: normalize(24) },
  dim: { backgroundColor: colorPalette.black[900], opacity: 0.5 },
  card: {
    backgroundColor: colorPalette.white,
    borderRadius: 20,
    maxHeight: '100%',
    maxWidth: 400,
    padding: normalize(20),
    width: '100%',
  },
  close: { alignItems: 'flex-end' },
  texts: { flexGrow: 0, marginBottom: normalize(20), marginTop: normalize(12) },
  title: { fontWeight: '700', textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(12), textAlign: 'center' },
})
