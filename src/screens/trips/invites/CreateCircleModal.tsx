import lamp from '@assets/marks/bulpYellow.png'
import { useState } from 'react'
import { Image, Platform, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'
import { colorPalette, normalize } from '@/ui/theme'

import { infoStyles } from './infoStyles'

type Props = { visible: boolean; onClose: () => void; onCreateCircle: () => void }

/** Offers to create a first circle from the picked contacts. */
export const CreateCircleModal = ({ visible, onClose, onCreateCircle }: Props) => {
  const [isClosing, setClosing] = useState(false)
  const finish = () => {
    setClosing(false)
    onCreateCircle()
  }

  return (
    <CardModal
      closeColor={colorPalette.black[500]}
      closeSize={24}
      label="Create your first Circle"
      onClose={onClose}
      // An iPhone opens no modal while another one closes, and a closing one takes the focus from a browser's next one.
      onDismiss={isClosing ? finish : undefined}
      visible={visible && !isClosing}
    >
      <Image accessible={false} source={lamp} style={infoStyles.lamp} />
      <Text h4 role="heading" style={[infoStyles.title, infoStyles.bold]}>
        Would you like to create you first Circle from this group of travelers?
      </Text>
      <Text body_1 style={infoStyles.text}>
        Circles let you invite the whole group to a trip—and saves it as part of your shared travel history.
      </Text>
      <Text body_2 style={styles.advice}>
        We recommend this action for groups who travel together often.
      </Text>
      <View style={infoStyles.buttons}>
        <Button fullWidthRow onPress={onClose} text="No" type="secondary" />
        <Button fullWidthRow onPress={Platform.OS === 'android' ? onCreateCircle : () => setClosing(true)} text="Yes" />
      </View>
    </CardModal>
  )
}

const styles = StyleSheet.create({
  advice: { color: colorPalette.black[500], marginBottom: normalize(14), textAlign: 'center' },
})
