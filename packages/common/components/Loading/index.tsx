import {endsOverlay} from '@tamo/core/requests'
import {useAppLock} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {Portal} from '@tamo/theme/floating'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {Component} from 'react'
import {StyleSheet, View} from 'react-native'

type Call = {held?: boolean}

let current: Loading | undefined
/** Those that nobody has undone yet. */
let calls: Call[] = []

function change(left: Call[]) {
  if (!current) return
  calls = left
  current.setState({show: left.length > 0})
}

function Overlay({asked}: {asked: boolean}) {
  const locked = useAppLock(({holder}) => Boolean(holder))
  if (!asked && !locked) return null
  return (
    <Portal layer="loading" onBack={locked ? () => {} : undefined}>
      {/* A phone leaves out a view that only lays out, and the touches would go to the screen beneath. */}
      <View collapsable={false} style={styles.overlay}>
        <View style={styles.plate}>
          <LoadingAnimation />
        </View>
      </View>
    </Portal>
  )
}

/**
 * The overlay that locks the app, an open sheet included, while something is sent. Calls are not counted: one `hide`
 * undoes any number of `show`. Lower floors reach it by the device event "loadingOverlay" with true or false. None of
 * these ends a `whileLocked`.
 */
export class Loading extends Component<object, {show: boolean}> {
  static show() {
    change([...calls, {}])
  }
  static hide() {
    change([])
  }
  /** Shows it too, and gives the operation that undoes this call alone. */
  static hold() {
    const call = {held: true}
    change([...calls, call])
    return () => change(calls.filter(other => other !== call))
  }

  state = {show: false}

  componentDidMount() {
    const earlier = current
    current = this
    // At the app's start, a state that is set here would hold up the first screen.
    if (!calls.length) return
    // It would never hear that it may go.
    earlier?.setState({show: false})
    change(calls)
  }

  componentWillUnmount() {
    if (current !== this) return
    current = undefined
    calls = []
  }

  render() {
    return <Overlay asked={this.state.show} />
  }
}

// Whoever has failed can't undo what they have shown. A request does, and so does whoever holds it.
on('fault', () => endsOverlay() || change(calls.filter(({held}) => held)))
on('loadingOverlay', show => (show ? Loading.show() : Loading.hide()))

const styles = StyleSheet.create({
  overlay: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  plate: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.96)',
    boxShadow: '0 4px 20px rgba(29, 33, 41, 0.16)',
  },
})
