import { StyleSheet, View } from 'react-native'

import { SheetScrollView } from '@/platform/sheet'
import { RelationshipPrivacySettings } from '@/screens/legal'
import { Icon } from '@/ui/icon'
import { normalize } from '@/ui/theme'

export const SelectRelationshipPrivacy = ({ onClose }: { onClose: () => void }) => (
  <>
    <View style={styles.close}>
      <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(18)} />
    </View>
    <SheetScrollView contentContainerStyle={styles.content}>
      <RelationshipPrivacySettings inSheet />
    </SheetScrollView>
  </>
)

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginLeft: normalize(16), marginTop: normalize(8) },
  content: { paddingBottom: normalize(40), paddingHorizontal: normalize(16) },
})
