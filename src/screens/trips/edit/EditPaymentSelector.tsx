import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SheetRef } from '@/platform/sheet'
import { GroupPayTypeOption, GroupTypeOption } from '@/services/records/trips'
import { BottomSheetModal, Button } from '@/ui'
import { EditFrame } from '@/ui/forms/EditFrame'
import { normalize } from '@/ui/theme'
import { NeedHelpContactAgent } from '@/ui/tiles/NeedHelpContactAgent'

import { PaymentSelectorOptions } from '../answers/PaymentSelectorOptions'
import { PaymentTip } from '../answers/PaymentTip'
import { RedNotice } from '../answers/RedNotice'
import { useStoredChoice } from './useStoredChoice'
import { useTripEdit } from './useTripEdit'

export const EditPaymentSelector = () => {
  const { trip, isRunning, saveSetting } = useTripEdit()
  const { GroupType, GroupPayType: stored } = trip.setting ?? {}
  const isLarge = GroupType === GroupTypeOption.Ten
  // The group size may have changed to 10 and more after this payment type was stored.
  const isRefused = isLarge && stored === GroupPayTypeOption.NoSplitBill
  const [payment, setPayment] = useStoredChoice((!isRefused && stored) || undefined)

  return (
    <EditFrame
      canSave={Boolean(payment) && payment !== stored}
      isRunning={isRunning}
      onSave={() => payment && void saveSetting({ GroupPayType: payment })}
      question="How will the group pay for this?"
      title="Payment Type"
    >
      <PaymentSelectorOptions
        disablePayingForEveryone={isLarge}
        selectedOption={payment}
        setSelectedOption={setPayment}
      />
      {isRefused && !payment ? <AgentNotice /> : <PaymentTip />}
    </EditFrame>
  )
}

const AgentNotice = () => {
  const sheet = useRef<SheetRef>(null)
  return (
    <>
      <RedNotice>With this group size and payment option, you’ll need to contact our group travel agent.</RedNotice>
      <Button fullWidth onPress={() => sheet.current?.present()} text="Talk to a group Travel Agent" type="secondary" />
      <BottomSheetModal ref={sheet} accessibilityLabel="Travel agent" snapPoints={['27%']}>
        <View style={styles.agent}>
          <NeedHelpContactAgent compact />
        </View>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  agent: { paddingHorizontal: normalize(16), paddingTop: normalize(20) },
})
