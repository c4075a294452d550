/*
 * Puts a button in front of a request that ends a circle, and asks for confirmation in a sheet.
 * The button presents the sheet, whose confirmation runs `onConfirm` through `useSave`; `isSaving`
 * drives the sheet's loader meanwhile. The texts and the sheet's height pass straight through to
 * `QuestionSheet`.
 */
import { useRef } from 'react'

import type { SheetRef } from '@/platform/sheet'
import { Button } from '@/ui'
import { useSave } from '@/ui/forms/useAction'
import { QuestionSheet } from '@/ui/sheets/QuestionSheet'
import { colorPalette } from '@/ui/theme'

type Props = {
  buttonText: string
  isSecondary?: boolean
  question: string
  description: string
  description2?: string
  /** Height of the sheet. */
  snapPoints?: [number]
  onConfirm: () => Promise<unknown>
  /**
   * Runs only after `onConfirm` has succeeded, to leave the screen.
   */
  onDone: () => void
}

/** Deletes or leaves a circle after a confirmation, which stays open when the request fails. */
export const EndCircle = ({ buttonText, isSecondary = false, onConfirm, onDone, ...texts }: Props) => {
  const sheet = useRef<SheetRef>(null)
  const { save, isSaving } = useSave()

  const confirm = () =>
    void save(onConfirm, {
      onDone: () => {
        // Dismiss the sheet before `onDone` navigates away, while this screen still holds it.
        sheet.current?.dismiss()
        onDone()
      },
    })

  return (
    <>
      <Button
        fullWidth
        onPress={() => sheet.current?.present()}
        text={buttonText}
        textStyle={isSecondary && { color: colorPalette.error[900] }}
        type={isSecondary ? 'secondary' : 'error'}
      />
      <QuestionSheet {...texts} bottomSheetModalRef={sheet} closeIcon handleConfirm={confirm} loader={isSaving} />
    </>
  )
}
