import { Modal, StyleSheet, View } from 'react-native'

import type { HotelDetail } from '@/services/records/hotels'
import { RoundButton } from '@/ui/button/RoundButton'
import { Icon } from '@/ui/icon'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { colorPalette } from '@/ui/theme'

import { PointOfInterestsOnMap } from './PointOfInterestsOnMap'

const takeTouches = () => true

/** Map with the points of interest; a press outside closes it. */
export const HotelMapDialog = ({ hotel, onClose }: { hotel: HotelDetail; onClose: () => void }) => {
  const closeTopOverlay = useClosedByBack(onClose)
  return (
    <Modal animationType="fade" aria-label="Map" onRequestClose={closeTopOverlay} statusBarTranslucent transparent>
      <View aria-hidden onResponderRelease={onClose} onStartShouldSetResponder={takeTouches} style={styles.backdrop} />
      <View pointerEvents="box-none" style={styles.layer}>
        <View style={styles.map}>
          {/* Inside the map, where it covers nothing of the page. */}
          <View style={styles.close}>
            <RoundButton aria-label="Close" color="rgba(0, 0, 0, 0.65)" onPress={onClose} size={40}>
              <Icon color={colorPalette.white} name="Close" size={22} />
            </RoundButton>
          </View>
          <PointOfInterestsOnMap hotel={hotel} />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  map: { borderRadius: 15, height: '70%', overflow: 'hidden', width: '85%' },
  close: { position: 'absolute', right: 10, top: 10, zIndex: 1 },
})
