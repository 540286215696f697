/*
 * Sets a label, a bar and a percentage in one row. `progress` travels in `bar` to ProgressBar,
 * which limits it, and is multiplied again here for the text, which has no limits.
 */
import {safeMath} from '@tamo/core/numbers'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {cs} from '../../styles'
import {ProText} from '../ProText'
import {Show} from '../Show'
import {ProgressBar, type ProgressBarProps} from './ProgressBar'

type ProgressProps = ProgressBarProps & {
  /** Only "bar" is drawn. */
  type?: string
  label?: string
  /** In the place of the percentage, which is never rounded. */
  percentText?: string
  percentStyle?: StyleProp<TextStyle>
}

export function Progress({type = 'bar', label, percentText, percentStyle, ...bar}: ProgressProps) {
  if (type !== 'bar') return null
  // An `accessibilityLabel` in `bar` wins over `label`, as it is spread later. An empty
  // `percentText` gives way to the percentage.
  return (
    <View style={[cs.row, cs.ac, cs.mt3]}>
      <Show show={label}>
        <ProText style={[cs.second, cs.fz12, cs.mr5, styles.label]}>{label}</ProText>
      </Show>
      <View style={cs.f1}>
        <ProgressBar accessibilityLabel={label} {...bar} />
      </View>
      <ProText style={[cs.first, cs.fz12, cs.ml5, percentStyle, styles.percent]}>
        {percentText || `${safeMath.multiply(bar.progress, 100)}%`}{' '}
      </ProText>
    </View>
  )
}

/**
 * `styles.percent` is applied after `percentStyle`, so a caller can't change this width or
 * alignment.
 */
const styles = StyleSheet.create({label: {width: 70}, percent: {width: 45, textAlign: 'right'}})
