import { Modal, StyleSheet, View } from 'react-native'

import type { HotelDetail } from '@/services/records/hotels'
import { Icon } from '@/ui/icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { colorPalette, normalize } from '@/ui/theme'

import { PointOfInterestsOnMap } from './PointOfInterestsOnMap'

const takeTouches = () => true

/** The hotel's surroundings over the page, until a press beside them. */
export const HotelMapDialog = ({ hotel, onClose }: { hotel: HotelDetail; onClose: () => void }) => {
  const closeTop = useClosedByBack(onClose)
  return (
    <Modal animationType="fade" aria-label="Map" onRequestClose={closeTop} statusBarTranslucent transparent>
      <View aria-hidden onResponderRelease={onClose} onStartShouldSetResponder={takeTouches} style={styles.backdrop} />
      <View pointerEvents="box-none" style={styles.layer}>
        <View style={styles.map}>
          <PointOfInterestsOnMap hotel={hotel} />
        </View>
      </View>
      <View style={styles.close}>
        <Icon accessibilityLabel="Close" color={colorPalette.white} name="Close" onPress={onClose} size={22} />
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  map: { borderRadius: 15, height: '70%', overflow: 'hidden', width: '85%' },
  close: { position: 'absolute', right: normalize(24), top: normalize(56) },
})
