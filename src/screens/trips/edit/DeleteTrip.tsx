import infoCircleRed from '@assets/marks/infoCircleRed.png'
import { useRef } from 'react'
import { Image, StyleSheet } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { useDeleteTripMutation } from '@/services/api/tripsApi'
import type { SelectedTrip } from '@/services/records/trips'
import { Button } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'
import { colorPalette } from '@/ui/theme'
import { showToast } from '@/ui/toasts/showToast'

import { useLeaveDeletedTrip } from './useLeaveDeletedTrip'

/** Button and confirmation sheet. */
export const DeleteTrip = ({ trip }: { trip: SelectedTrip }) => {
  const sheet = useRef<SheetRef>(null)
  const [deleteTrip] = useDeleteTripMutation()
  const { save, isSaving } = useSave()
  useLeaveDeletedTrip(trip)

  const confirm = () => {
    if (!trip.id) {
      sheet.current?.dismiss()
      return showToast({
        props: { backgroundColor: '#fdecea', leftIcon: () => <Image source={infoCircleRed} style={styles.mark} /> },
        text1: 'Unable to delete: missing Trip ID',
        visibilityTime: 4000,
      })
    }
    // After a failure the sheet stays open for another try.
    if (!isSaving) void save(() => deleteTrip(trip.id ?? '').unwrap(), { onDone: () => sheet.current?.dismiss() })
  }

  return (
    <>
      <Button
        fullWidth
        onPress={() => sheet.current?.present()}
        text="Delete Trip"
        textStyle={styles.label}
        type="secondary"
      />
      <QuestionSheet
        bottomSheetModalRef={sheet}
        closeIcon
        description="Deleting this Trip will permanently remove this Trip including for any associated Circles and it's members."
        handleConfirm={confirm}
        loader={isSaving}
        question="Are you sure you want to delete this Trip?"
        snapPoints={[380]}
      />
    </>
  )
}

const styles = StyleSheet.create({
  mark: { height: 16, width: 16 },
  label: { color: colorPalette.error[900] },
})
