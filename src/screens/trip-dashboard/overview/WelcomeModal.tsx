import lamp from '@assets/marks/bulpYellow.png'
import { Image, StyleSheet } from 'react-native'

import { Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'
import { colorPalette, normalize } from '@/ui/theme'

export const WelcomeModal = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <CardModal
    closeSize={16}
    closesOnPress
    label="Welcome to the Trip dashboard overview!"
    onClose={onClose}
    visible={visible}
  >
    <Image accessible={false} source={lamp} style={styles.lamp} />
    <Text h4 role="heading" style={styles.title}>
      Welcome to the Trip dashboard overview!
    </Text>
    <Text body_1 style={styles.text}>
      You can see the latest progress for the planning of your trip by your Trip Planner here. When they are ready for
      you to take actions you will get alerts letting you know. Have a great trip!
    </Text>
  </CardModal>
)

const styles = StyleSheet.create({
  lamp: { height: normalize(40), width: normalize(40) },
  title: { fontWeight: '700', marginVertical: normalize(12), textAlign: 'center' },
  text: { color: colorPalette.black[500], marginBottom: normalize(8), textAlign: 'center' },
})
