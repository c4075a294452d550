import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { NudgeTypes } from '@/services/utils/constants'
import { BottomSheetModal, Button, Text } from '@/ui'
import type { SheetRef } from '@/ui/sheets/BottomSheetModal'
import { colorPalette, normalize } from '@/ui/theme'

import { NudgeButton } from '../shared/NudgeButton'
import type { HandleNudge } from '../shared/useNudge'

type Props = {
  isOwner: boolean
  bottomSheetRef: Ref<SheetRef>
  onCancel: () => void
  handleNudge?: HandleNudge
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

/** Stays open after a nudge, so that several can be sent. */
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
          <NudgeButton
            handleNudge={handleNudge}
            key={type}
            nudgeType={type}
            style={styles.button}
            text={text}
            textStyle={styles.label}
            type="secondary"
          />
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

const styles = StyleSheet.create({
  content: { paddingHorizontal: normalize(16), paddingTop: normalize(8) },
  title: { fontWeight: '700' },
  description: { color: colorPalette.black[500], marginTop: normalize(6) },
  buttons: { gap: 6, marginTop: normalize(14) },
  button: { marginVertical: 0 },
  label: { fontSize: normalize(16) },
})
