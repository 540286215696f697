import {StyleSheet, View} from 'react-native'
import {DOUBLE_TAP} from './atFirstTap'
import {floating} from './store'

/** For what goes away at a tap: the second of a double one would press what lies beneath, such as a "提交". */
export function swallowSecondTap() {
  floating.show(<View collapsable={false} style={StyleSheet.absoluteFill} />, {layer: 'loading', duration: DOUBLE_TAP})
}
