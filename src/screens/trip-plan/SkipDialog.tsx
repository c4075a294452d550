import { ScrollView, StyleSheet } from 'react-native'

import { Button, Text } from '@/ui'
import { CardWindow } from '@/ui/popups/CardWindow'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { isLast: boolean; onSkip: () => void; onClose: () => void }

/** Asks before an item of the plan is left out: the walk doesn't come back to it. */
export const SkipDialog = ({ isLast, onSkip, onClose }: Props) => {
  const title = isLast
    ? 'Are you sure you want to skip this activity, and end Plan checkout'
    : 'Are you sure you want to skip this activity?'

  return (
    <CardWindow label={title} onClose={onClose}>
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
    </CardWindow>
  )
}

const styles = StyleSheet.create({
  texts: { flexGrow: 0, marginBottom: normalize(20), marginTop: normalize(12) },
  title: { fontWeight: '700', textAlign: 'center' },
  text: { color: colorPalette.black[500], marginTop: normalize(12), textAlign: 'center' },
})
