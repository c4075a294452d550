import { Modal, StyleSheet, View } from 'react-native'

import { Button, Text } from '@/ui'
import { useClosedByBack } from '@/ui/popups/useClosedByBack'
import { useModalOpening } from '@/ui/popups/useModalOpening'
import { colorPalette, normalize } from '@/ui/theme'

import { useAppUpdateContext } from './AppUpdateContext'
import { updateAction } from './updateAction'

const ignoreBack = () => undefined

/** Blocks the app while its version is no longer supported. */
export const ForceUpdateOverlay = () => {
  const { state } = useAppUpdateContext()
  return state.appUpdateFlag === 'force' ? <UpdateRequired version={state.latestAppVersion} /> : null
}

const UpdateRequired = ({ version }: { version: string | null }) => {
  const { isOpen, isShown, onShow } = useModalOpening()
  const update = updateAction(version)
  useClosedByBack(ignoreBack, isShown)
  if (!isOpen) return null
  return (
    <Modal animationType="fade" transparent visible onRequestClose={ignoreBack} onShow={onShow}>
      <View style={styles.veil}>
        <View style={styles.card} role="alertdialog" aria-label="Update required">
          <Text h4>Update required</Text>
          <Text body_2 style={styles.message}>
            A new version of the Wenlow app is required to continue. Please update to the latest version from the store.
          </Text>
          {update ? <Button text="Update app" fullWidth onPress={update} style={styles.button} /> : null}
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
  },
  button: {
    marginTop: normalize(24),
  },
})
