import { useRef } from 'react'
import { Keyboard } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { HeaderStack, Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { LeaveCircleSheet } from '../create/LeaveCircleSheet'

type Props = {
  duringCircleCreation?: boolean
  /** Hides the exit, since a request can't be cancelled. */
  isSending?: boolean
}

export const InviteHeader = ({ duringCircleCreation = false, isSending = false }: Props) => {
  const leaveSheet = useRef<SheetRef>(null)
  return (
    <>
      <HeaderStack
        onRightIconPress={() => {
          Keyboard.dismiss()
          leaveSheet.current?.present()
        }}
        rightIcon={
          isSending ? undefined : duringCircleCreation ? (
            <Text style={{ color: colorPalette.error[900], fontSize: normalize(16), fontWeight: '700' }}>Skip</Text>
          ) : (
            <Icon name="Close" size={normalize(30)} />
          )
        }
        rightIconLabel={duringCircleCreation ? 'Skip' : 'Close'}
      />
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} leaveInviteMembers={!duringCircleCreation} />
    </>
  )
}
