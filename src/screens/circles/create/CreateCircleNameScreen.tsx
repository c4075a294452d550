import { useEffect, useRef, useState } from 'react'
import { Keyboard } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { useCircleContext } from '@/services/contexts/CircleContext'
import { Button } from '@/ui'
import { WizardFrame } from '@/ui/forms/WizardFrame'

import { CircleNameInput } from '../CircleNameInput'
import { newNameMistake } from '../circleNameRules'
import { LeaveCircleSheet } from './LeaveCircleSheet'

export const CreateCircleNameScreen = () => {
  const { isMaking = false, clearNewCreatedCircle } = useCircleContext()
  const leaveSheet = useRef<SheetRef>(null)
  const [name, setName] = useState('')
  const mistake = newNameMistake(name)

  // One that was made earlier must not be taken for this one.
  useEffect(() => clearNewCreatedCircle(), [clearNewCreatedCircle])

  const goOn = () => {
    if (mistake || isMaking) return
    openScreen('CirclesStack', { screen: 'CreateCircleImageUploadScreen', params: { name: name.trim() } })
  }

  return (
    <>
      <WizardFrame
        description={'For example, "My extended family" or "College buddies"'}
        descriptionWidth={250}
        footer={
          <Button disabled={Boolean(mistake) || isMaking} fullWidth loader={isMaking} onPress={goOn} text="Next" />
        }
        // Whoever has gone back meanwhile can't call it back either.
        isSending={isMaking}
        onExit={() => {
          Keyboard.dismiss()
          leaveSheet.current?.present()
        }}
        title="Let's create a name for your Circle"
      >
        <CircleNameInput mistake={name ? mistake : undefined} name={name} onSubmit={goOn} setName={setName} />
      </WizardFrame>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveCreateCircle />
    </>
  )
}
