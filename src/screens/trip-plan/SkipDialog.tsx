import { StyleSheet } from 'react-native'

import { Button, Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'
import { colorPalette, normalize } from '@/ui/theme'

type Props = { isLast: boolean; onSkip: () => void; onClose: () => void }

/** Confirms skipping an item of the plan. */
export const SkipDialog = ({ isLast, onSkip, onClose }: Props) => {
  const title = isLast
    ? 'Are you sure you want to skip this activity, and end Plan checkout'
    : 'Are you sure you want to skip this activity?'

  return (
    <CardModal label={title} onClose={onClose}>
      <Text h5 role="heading" style={styles.title}>
        {title}
      </Text>
      <Text body_1 style={styles.text}>
        Once skipped, you can&apos;t return to this item during checkout. You can book this item from the Plan anytime.
      </Text>
      <Button fullWidth onPress={onSkip} text={isLast ? 'Skip and end checkout' : 'Skip and go to next item'} />
      <Button fullWidth onPress={onClose} text="Cancel" type="secondary" />
    </CardModal>
  )
}

const styles = StyleSheet.create({
  title: { fontWeight: '700', marginTop: normalize(12), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginBottom: normalize(20), marginTop: normalize(12), textAlign: 'center' },
})
