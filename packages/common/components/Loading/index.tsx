import {useAppLock} from '@tamo/core/session'
import {on} from '@tamo/phone/events'
import {Portal} from '@tamo/theme/floating'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {Component} from 'react'
import {StyleSheet, View} from 'react-native'

let current: Loading | undefined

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
    current?.setState({show: true})
  }
  static hide() {
    current?.setState({show: false})
  }

  state = {show: false}
  private stopListening?: () => void

  constructor(props: object) {
    super(props)
    current = this
  }

  componentDidMount() {
    this.stopListening = on('loadingOverlay', show => {
      if (current === this) this.setState({show})
    })
  }

  componentWillUnmount() {
    this.stopListening?.()
    if (current === this) current = undefined
  }

  render() {
    return <Overlay asked={this.state.show} />
  }
}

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
