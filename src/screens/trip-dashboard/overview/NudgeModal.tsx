import { type Ref, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { NudgeType } from '@/services/records/social'
import { NudgeTypes } from '@/services/utils/constants'
import { BottomSheetModal, Button, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

type Props = {
  isOwner: boolean
  bottomSheetRef: Ref<SheetRef>
  onCancel: () => void
  /** Tells whether the reminder has gone out. */
  handleNudge?: (nudgeType: NudgeType) => Promise<boolean>
}

const nudgesOfPlanner = [
  { text: 'Nudge To Confirm Going', type: NudgeTypes.CONFIRM },
  { text: 'Nudge To Vote On Wishlist', type: NudgeTypes.VOTE },
  { text: 'Nudge To Book Group Plan', type: NudgeTypes.BOOK },
]
const nudgesOfTraveler = [
  { text: 'Nudge To Set Up Wishlist', type: NudgeTypes.WISH },
  { text: 'Nudge To Set Up Group Plan', type: NudgeTypes.PLAN },
]

/** The reminders that one can send. It stays open, so that several can go out. */
export const NudgeModal = ({ isOwner, bottomSheetRef, onCancel, handleNudge }: Props) => (
  <BottomSheetModal ref={bottomSheetRef} snapPoints={[isOwner ? '48%' : '45%']}>
    <View style={styles.content}>
      <Text h4 role="heading" style={styles.title}>
        {isOwner ? 'Nudge your group' : 'Nudge your Planner'}
      </Text>
      {isOwner ? null : (
        <Text body_2 style={styles.description}>
          A nudge will let your planner know you are ready for this activity to start. You can send one nudge per
          category.
        </Text>
      )}
      <View style={styles.buttons}>
        {(isOwner ? nudgesOfPlanner : nudgesOfTraveler).map(({ text, type }) => (
          <NudgeButton key={type} send={async () => (await handleNudge?.(type)) ?? false} text={text} />
        ))}
        <Button
          fullWidth
          onPress={onCancel}
          style={styles.button}
          text="Cancel"
          textStyle={styles.label}
          type="tertiary"
        />
      </View>
    </View>
  </BottomSheetModal>
)

/** Its tick stands for the toast, which waits until the sheet has closed. */
const NudgeButton = ({ text, send }: { text: string; send: () => Promise<boolean> }) => {
  const [isSent, setSent] = useState(false)
  return (
    <Button
      fullWidth
      onPress={() => void send().then(setSent)}
      icon={isSent ? <Icon color={colorPalette.success[800]} name="RadioChecked" size={20} /> : undefined}
      style={styles.button}
      text={text}
      textStyle={styles.label}
      type="secondary"
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  title: { fontWeight: '700' },
  description: { color: colorPalette.black[500], marginTop: normalize(6) },
  buttons: { gap: 6, marginTop: normalize(14) },
  button: { marginVertical: 0 },
  label: { fontSize: 16 },
})
