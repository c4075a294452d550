import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { refetchAll } from '@/services/store/refetchAll'
import { HeaderStack } from '@/ui/headers/HeaderStack'
import { NotLoaded } from '@/ui/status/NotLoaded'
import { colorPalette } from '@/ui/theme/colorPalette'

type Props = { children: ReactNode; header?: ReactNode }
type State = { hasFailed: boolean; isFetching: boolean }

/** Catches render errors, which would leave an empty page, and offers a restart. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false, isFetching: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  /** Clears cached responses: rendering them again would fail again. */
  retry = async () => {
    this.setState({ isFetching: true })
    await refetchAll()
    this.setState({ hasFailed: false, isFetching: false })
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <View style={styles.page}>
        {this.props.header}
        <NotLoaded
          // The engine's error message means nothing to users.
          error={undefined}
          isFetching={this.state.isFetching}
          isTitle
          onRetry={() => void this.retry()}
          title="This page couldn't be shown"
        />
      </View>
    )
  }
}

type Screen = { children: ReactNode }

/** Screen layout of a stack: a screen that fails keeps its back control. */
export const guardScreen = ({ children }: Screen) => <ErrorBoundary header={<HeaderStack />}>{children}</ErrorBoundary>

/** Screen layout of the tab bar. */
export const guardTab = ({ children }: Screen) => <ErrorBoundary>{children}</ErrorBoundary>

const styles = StyleSheet.create({ page: { backgroundColor: colorPalette.white, flex: 1 } })
