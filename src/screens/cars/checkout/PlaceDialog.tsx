import { Modal, StyleSheet, View } from 'react-native'

import { InOverlayContext } from '@/platform/inOverlayContext'
import { PlaceMap } from '@/platform/placeMap'
import type { CarLocation } from '@/services/records/cars'
import { Text } from '@/ui'
import { Icon } from '@/ui/icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { colorPalette, normalize, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui/theme'

import { positionOf } from '../carOffers'

type Props = { location: CarLocation | undefined; onClose: () => void }

/** Degrees of latitude. */
const SPAN = 0.01

export const PlaceDialog = ({ location, onClose }: Props) => {
  const position = positionOf(location)
  const closeTopOverlay = useClosedByBack(onClose)
  return (
    <Modal
      animationType="fade"
      aria-label={location?.Ad1 || 'Map'}
      onRequestClose={closeTopOverlay}
      statusBarTranslucent
      transparent
    >
      <View style={styles.dim}>
        <View style={styles.box}>
          <View style={styles.close}>
            <Icon accessibilityLabel="Close" name="Close" onPress={onClose} size={normalize(22)} />
          </View>
          <InOverlayContext value>
            <View style={styles.map}>
              {position ? (
                <PlaceMap {...position} span={SPAN} title={location?.Ad1} />
              ) : (
                <Text h6_1 style={styles.unknown}>
                  The position of this place isn&apos;t known.
                </Text>
              )}
            </View>
          </InOverlayContext>
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)', flex: 1, justifyContent: 'center' },
  box: {
    backgroundColor: colorPalette.white,
    borderRadius: 10,
    height: SCREEN_HEIGHT / 2,
    overflow: 'hidden',
    paddingTop: 40,
    width: SCREEN_WIDTH - 100,
  },
  close: { position: 'absolute', right: 10, top: 10, zIndex: 1 },
  map: { flex: 1, justifyContent: 'center' },
  unknown: { padding: normalize(16), textAlign: 'center' },
})
