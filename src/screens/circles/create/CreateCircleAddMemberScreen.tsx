import tickCyan2 from '@assets/marks/tickCyan2.png'
import { Image } from 'expo-image'
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import type { SheetRef } from '@/platform/sheet'
import { Button, HeaderStack, Text } from '@/ui'
import { ScreenFooter } from '@/ui/footers/ScreenFooter'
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
    <View style={styles.screen}>
      <HeaderStack
        hideLeftIcon
        onLeftIconPress={() => undefined}
        onRightIconPress={() => leaveSheet.current?.present()}
        rightIcon={<Text style={styles.skip}>Skip</Text>}
        rightIconLabel="Skip"
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Icon color={colorPalette.cyan[900]} name="Acquaintances" size={normalize(70)} style={styles.emblem} />
        <Text h5 aria-level={1} role="heading" style={styles.title}>
          Add Circle members
        </Text>
        {tips.map(tip => (
          <View key={tip} style={styles.tip}>
            <Image source={tickCyan2} style={styles.tick} />
            <Text h6 style={styles.tipText}>
              {tip}
            </Text>
          </View>
        ))}
      </ScrollView>
      <ScreenFooter>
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
      </ScreenFooter>
      <LeaveCircleSheet bottomSheetModalRef={leaveSheet} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  skip: { color: colorPalette.error[900], fontSize: normalize(16), fontWeight: '700' },
  content: { gap: normalize(36), paddingBottom: normalize(24), paddingHorizontal: normalize(16) },
  emblem: { alignSelf: 'center' },
  title: { fontWeight: '700', marginTop: -normalize(24), textAlign: 'center' },
  tip: { alignItems: 'center', flexDirection: 'row', gap: normalize(20) },
  tick: { height: normalize(32), width: normalize(32) },
  tipText: { color: colorPalette.black[500], flex: 1, fontSize: normalize(16), lineHeight: normalize(26) },
})
