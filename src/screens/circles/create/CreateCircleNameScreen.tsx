import { useEffect, useRef, useState } from 'react'
import { Keyboard } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { Button } from '@/ui'
import { WizardFrame } from '@/ui/forms/WizardFrame'

import { CircleNameInput } from '../CircleNameInput'
import { newNameError } from '../circleNameRules'
import { LeaveCircleSheet } from './LeaveCircleSheet'

export const CreateCircleNameScreen = () => {
  const { isCreating = false, clearNewCreatedCircle } = useCircleContext()
  const leaveSheet = useRef<SheetRef>(null)
  const [name, setName] = useState('')
  const error = newNameError(name)

  // A circle created by an earlier run must not be reused.
  useEffect(() => clearNewCreatedCircle(), [clearNewCreatedCircle])

  const goOn = () => {
    if (error || isCreating) return
    openScreen('CirclesStack', { screen: 'CreateCircleImageUploadScreen', params: { name: name.trim() } })
  }

  return (
    <>
      <WizardFrame
        description={'For example, "My extended family" or "College buddies"'}
        descriptionWidth={250}
        footer={
          <Button disabled={Boolean(error) || isCreating} fullWidth loader={isCreating} onPress={goOn} text="Next" />
        }
        // Creation can't be cancelled after going back.
        isSending={isCreating}
        onExit={() => {
          Keyboard.dismiss()
          leaveSheet.current?.present()
        }}
        title="Let's create a name for your Circle"
      >
        <CircleNameInput error={name ? error : undefined} name={name} onSubmit={goOn} setName={setName} />
      </WizardFrame>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}
