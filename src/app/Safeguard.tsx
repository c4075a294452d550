import { Component, type ReactNode } from 'react'

import { NotLoaded } from '@/ui/status/NotLoaded'

type State = { hasFailed: boolean }

/** A screen that fails to draw would leave nothing but an empty page. From here people can begin anew. */
export class Safeguard extends Component<{ children: ReactNode }, State> {
  state: State = { hasFailed: false }

  static getDerivedStateFromError = (): State => ({ hasFailed: true })

  render() {
    if (!this.state.hasFailed) return this.props.children
    const beginAnew = () => this.setState({ hasFailed: false })
    // What an engine says of its failure helps nobody.
    return <NotLoaded error={undefined} isFetching={false} onRetry={beginAnew} title="This page could not be shown" />
  }
}
