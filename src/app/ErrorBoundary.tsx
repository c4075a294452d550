import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { refetchAll } from '@/services/store/refetchAll'
import { HeaderStack } from '@/ui/headers/HeaderStack'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette } from '@/ui/theme/colorPalette'

type Props = { children: ReactNode; header?: ReactNode }
type State = { hasFailed: boolean; isAsking: boolean }

/** What fails to draw would leave nothing but an empty page. From here people can begin anew. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false, isAsking: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  /** The same answers would only fail once more. */
  beginAnew = async () => {
    this.setState({ isAsking: true })
    await refetchAll()
    this.setState({ hasFailed: false, isAsking: false })
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <View style={styles.page}>
        {this.props.header}
        <NotLoaded
          // What an engine says of its failure helps nobody.
          error={undefined}
          isFetching={this.state.isAsking}
          isTitle
          onRetry={() => void this.beginAnew()}
          title="This page couldn't be shown"
        />
      </View>
    )
  }
}

type Screen = { children: ReactNode }

/** Stands around each screen of a stack, so that one that fails leaves the way back. */
export const guardScreen = ({ children }: Screen) => <ErrorBoundary header={<HeaderStack />}>{children}</ErrorBoundary>

/** The same under the tab bar. */
export const guardTab = ({ children }: Screen) => <ErrorBoundary>{children}</ErrorBoundary>

const styles = StyleSheet.create({ page: { backgroundColor: colorPalette.white, flex: 1 } })
