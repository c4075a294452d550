import { StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

import { InfoFrame } from './InfoFrame'
import { RelationshipPrivacySettings } from './RelationshipPrivacySettings'

export const ProfileAndRelationshipPrivacyScreen = () => (
  <InfoFrame contentStyle={styles.content} title="Profile & Relationship Privacy">
    <Text body_1>
      <Text body_1 style={styles.bold}>
        Wenlow App
      </Text>{' '}
      is a GROUP travel app, so the family, friends and acquaintances in your travel groups can see you, and you can see
      them. We take your privacy seriously: you choose for each person how much THEY see of YOU. To do so, tap a
      person's picture and name to open their profile card, and pick one of the settings below. It controls how that
      person sees you. They may choose a different setting for how you see THEM.
    </Text>
    <RelationshipPrivacySettings />
  </InfoFrame>
)

const styles = StyleSheet.create({
  content: { paddingBottom: normalize(100), paddingTop: normalize(8) },
  bold: { fontWeight: '700' },
})
