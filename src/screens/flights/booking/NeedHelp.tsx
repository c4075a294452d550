import { StyleSheet, View } from 'react-native'

import { checkoutStyles } from '@/screens/booking'
import { WenlowNavigationUtil } from '@/services/utils/WenlowNavigationUtil'
import { Text } from '@/ui'
import { normalize } from '@/ui/theme'

export const NeedHelp = ({ isOwnBooking }: { isOwnBooking: boolean }) => (
  <View style={[checkoutStyles.section, styles.texts]}>
    <Text h4 role="heading" style={checkoutStyles.heading}>
      Need help?
    </Text>
    <Text body_1>
      If you have a question, go to{' '}
      <Text onPress={WenlowNavigationUtil.navigateToSupportScreen} role="link" style={checkoutStyles.link}>
        our help center
      </Text>
      .{isOwnBooking ? ' There you can also check if you can cancel your flight within 24 hours after booking.' : null}
    </Text>
  </View>
)

const styles = StyleSheet.create({ texts: { gap: normalize(8) } })
