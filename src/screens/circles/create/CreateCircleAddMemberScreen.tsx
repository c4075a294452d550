import tickCyan2 from '@assets/marks/tickCyan2.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { Button, Text } from '@/ui'
import { WizardFrame } from '@/ui/forms/WizardFrame'
import { Icon } from '@/ui/icon'
import { colorPalette, normalize } from '@/ui/theme'

import { LeaveCircleSheet } from './LeaveCircleSheet'

const tips = [
  'Vote on your wishlist of stays and destinations, plan your trip together!',
  'Friends, family and acquaintances. Create your Circle to meet your groups needs.',
  'Get notifications on Circle activities, trips and invitations.',
]

/** The last step of the wizard; the circle exists by then. */
export const CreateCircleAddMemberScreen = () => {
  const leaveSheet = useRef<SheetRef>(null)
  return (
    <>
      <WizardFrame
        exitText="Skip"
        footer={
          <Button
            fullWidth
            onPress={() =>
              openScreen('CirclesStack', {
                screen: 'CreateCircleAddFromContactsScreen',
                params: { duringCircleCreation: true },
              })
            }
            rightIcon={<Icon color={colorPalette.white} name="UserCircleAdd" size={normalize(24)} />}
            text="Add from contacts"
          />
        }
        hideBack
        onExit={() => leaveSheet.current?.present()}
        title="Add Circle members"
      >
        <View style={styles.tips}>
          {tips.map(tip => (
            <View key={tip} style={styles.tip}>
              <Image source={tickCyan2} style={styles.tick} />
              <Text h6 style={styles.tipText}>
                {tip}
              </Text>
            </View>
          ))}
        </View>
      </WizardFrame>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} />
    </>
  )
}

const styles = StyleSheet.create({
  tips: { gap: normalize(36), marginTop: normalize(36) },
  tip: { alignItems: 'center', flexDirection: 'row', gap: normalize(20) },
  tick: { height: normalize(32), width: normalize(32) },
  tipText: { color: colorPalette.black[500], flex: 1, fontSize: normalize(16), lineHeight: normalize(26) },
})
