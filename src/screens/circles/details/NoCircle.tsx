/*
 * Fills the circle's page when there is no circle to show. With an error, the button calls reload;
 * without one, the circle counts as gone and the button leads to the Circles tab. The loading
 * state goes to NotLoaded in both cases.
 */
import { StyleSheet, View } from 'react-native'

import { openScreen } from '@/platform/navigation'
import { HeaderStack } from '@/ui'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette } from '@/ui/theme'

type Props = { isLoading: boolean; error: unknown; reload: () => void }

/**
 * Used when no error was given, so NotLoaded receives one either way.
 */
const gone = new Error('It was deleted, or you are no longer one of its members.')

/** Shown while the circle loads, after a failure and for a deleted circle. */
export const NoCircle = ({ isLoading, error, reload }: Props) => (
  <View style={styles.screen}>
    <HeaderStack />
    <NotLoaded
      {...(error
        ? { error, onRetry: reload, title: "The Circle couldn't be loaded" }
        : {
            buttonText: 'My Circles',
            error: gone,
            onRetry: () => openScreen('TabNavigator', { screen: 'Circles' }),
            title: 'This Circle is not there any more',
          })}
      isFetching={isLoading}
    />
  </View>
)

const styles = StyleSheet.create({ screen: { backgroundColor: colorPalette.white, flex: 1 } })
