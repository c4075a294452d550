import { Modal, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { colorPalette, normalize } from '@/ui/theme'

import { useAppUpdateContext } from './AppUpdateContext'
import { getUpdate } from './getUpdate'

const ignoreBack = () => undefined

/** Blocks the app while its version is no longer supported. */
export const ForceUpdateOverlay = () => {
  const { state } = useAppUpdateContext()
  const isForced = state.appUpdateFlag === 'force'
  useClosedByBack(ignoreBack, isForced)
  if (!isForced) return null
  return (
    <Modal animationType="fade" transparent visible onRequestClose={ignoreBack}>
      <View style={styles.veil}>
        <View style={styles.card} role="alertdialog" aria-label="Update required">
          <Text h4>Update required</Text>
          <Text body_2 style={styles.message}>
            A new version of the Wenlow app is required to continue. Please update to the latest version from the store.
          </Text>
          <Button text="Update app" fullWidth onPress={() => getUpdate(state.latestAppVersion)} />
        </View>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '90%',
    maxWidth: 360,
    padding: normalize(24),
    borderRadius: normalize(15),
    backgroundColor: colorPalette.white,
  },
  message: {
    marginTop: normalize(8),
    marginBottom: normalize(24),
  },
})
