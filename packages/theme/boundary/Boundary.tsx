import {emit} from '@tamo/phone/events'
import {Component, type ReactNode} from 'react'

type BoundaryProps = {
  /** Stands in the place of the children once they have thrown, until `again` draws them anew. None: nothing does. */
  fallback?: (error: Error, again: () => void) => ReactNode
  children?: ReactNode
}

/** What its children throw while they are drawn goes no further. */
export class Boundary extends Component<BoundaryProps, {error?: Error}> {
  state: {error?: Error} = {}

  static getDerivedStateFromError = (error: unknown) => ({
    error: error instanceof Error ? error : new Error(String(error)),
  })

  componentDidCatch(error: unknown) {
    emit('fault', error)
  }

  again = () => this.setState({error: undefined})

  render() {
    const {fallback, children} = this.props
    return this.state.error ? fallback?.(this.state.error, this.again) : children
  }
}
