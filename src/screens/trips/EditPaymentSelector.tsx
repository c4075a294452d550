import { useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'

import alertRed from '@assets/marks/alertRed.png'
import type { SheetRef } from '@/platform/sheet'
import { GroupPayTypeOption, GroupTypeOption } from '@/services/records/trips'
import { BottomSheetModal, Button, Text } from '@/ui'
import { normalize } from '@/ui/theme'
import { NeedHelpContactAgent } from '@/ui/tiles/NeedHelpContactAgent'

import { EditFrame } from './EditFrame'
import { PaymentSelectorOptions, PaymentTip } from './PaymentSelectorOptions'
import { useTripEdit } from './useTripEdit'

export const EditPaymentSelector = () => {
  const { trip, isSaving, saveSetting } = useTripEdit()
  const { GroupType, GroupPayType: stored } = trip.setting ?? {}
  const isLarge = GroupType === GroupTypeOption.Ten
  // The group may have grown after its planner had offered to pay for everyone.
  const isRefused = isLarge && stored === GroupPayTypeOption.NoSplitBill
  const [payment, setPayment] = useState((!isRefused && stored) || undefined)

  return (
    <EditFrame
      canSave={Boolean(payment) && payment !== stored}
      isSaving={isSaving}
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
      <View role="alert" style={styles.notice}>
        <Image source={alertRed} style={styles.mark} />
        <Text body_1 style={styles.text}>
          With this group size and payment option, you’ll need to contact our group travel agent.
        </Text>
      </View>
      <Button
        fullWidth
        onPress={() => sheet.current?.present()}
        text="Talk to a group Travel Agent"
        type="secondary"
      />
      <BottomSheetModal ref={sheet} accessibilityLabel="Travel agent" snapPoints={['27%']}>
        <View style={styles.agent}>
          <NeedHelpContactAgent compact />
        </View>
      </BottomSheetModal>
    </>
  )
}

const styles = StyleSheet.create({
  notice: {
    backgroundColor: '#fdecea',
    borderRadius: normalize(15),
    flexDirection: 'row',
    gap: normalize(12),
    padding: normalize(14),
  },
  mark: { height: normalize(24), width: normalize(24) },
  text: { flex: 1 },
  agent: { paddingHorizontal: normalize(22), paddingTop: normalize(20) },
})
