import check from '@assets/marks/check-gray.png'
import lock from '@assets/marks/icon-lock.png'
import key from '@assets/marks/key-gray.png'
import group from '@assets/marks/user-group.png'
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { HeaderStack } from '@/ui'
import { colorPalette, normalize } from '@/ui/theme'

import { MenuRow } from './MenuRow'

export const SecurityAndPrivacyScreen = () => (
  <View style={styles.screen}>
    <HeaderStack headerName="Security & Privacy" />
    <View style={styles.rows}>
      <MenuRow
        label="Profile & Relationship Privacy"
        onPress={() => openScreen('MenuStack', { screen: 'ProfileAndRelationshipPrivacyScreen' })}
        picture={group}
      />
      <MenuRow
        label="Privacy Policy"
        onPress={() => openScreen('MenuStack', { screen: 'PrivacyPolicyScreen' })}
        picture={lock}
      />
      <MenuRow
        label="Terms & Conditions"
        onPress={() => openScreen('MenuStack', { screen: 'TermsAndConditionsScreen' })}
        picture={check}
      />
      <MenuRow
        label="Change Password"
        onPress={() => openScreen('MenuStack', { screen: 'ChangePasswordScreen' })}
        picture={key}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  screen: { backgroundColor: colorPalette.white, flex: 1 },
  rows: { paddingTop: normalize(8) },
})
