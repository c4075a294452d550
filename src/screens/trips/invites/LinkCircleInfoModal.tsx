import lamp from '@assets/marks/bulpYellow.png'
import { Image } from 'react-native'

import { Button, Text } from '@/ui'
import { CardModal } from '@/ui/popups/CardModal'

import { infoStyles } from './infoStyles'

type Props = { visible: boolean; onClose: () => void }

export const LinkCircleInfoModal = ({ visible, onClose }: Props) => (
  <CardModal label="Wenlow has your group covered!" onClose={onClose} visible={visible}>
    <Image accessible={false} source={lamp} style={infoStyles.lamp} />
    <Text h4 role="heading" style={infoStyles.title}>
      Wenlow has your group covered!
    </Text>
    <Text body_1 style={infoStyles.text}>
      Link one of your Circles to keep this trip in your shared travel history&nbsp;— perfect for making memories with
      frequent travel groups.
    </Text>
    <Text body_1 style={infoStyles.text}>
      Have one-time guests joining? No problem. Once your Circle is linked, you can still invite anyone from your
      contacts to this trip only.
    </Text>
    <Text body_1 style={infoStyles.text}>
      Just planning a one-off trip? You can skip linking a Circle and invite individuals instead.
    </Text>
    <Button fullWidth onPress={onClose} text="Ok" />
  </CardModal>
)
