import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {coverWords} from '../text'
import {TamoBadgeCommon, type TamoBadgeCommonProps} from './TamoBadgeCommon'

type TamoBadgeProps = TamoBadgeCommonProps & {
  /** What it sits on, at the top right corner. */
  children?: ReactNode
}

/** Always blue, whatever the theme and its `color`. */
export function TamoBadge({children, style, countTextStyle, ...badge}: TamoBadgeProps) {
  const look = {color: TOKEN.primary_10, countTextStyle: [styles.text, countTextStyle]}
  if (!children) return <TamoBadgeCommon {...badge} {...look} style={style} />
  return (
    <View style={style}>
      {coverWords(children)}
      <View style={styles.corner} pointerEvents="none">
        <TamoBadgeCommon {...badge} {...look} />
      </View>
    </View>
  )
}
TamoBadge.displayName = 'TamoBadge'

const styles = StyleSheet.create({
  text: {fontSize: TOKEN.font_size_1, fontWeight: '500'},
  // Centred on the corner, and wide enough for a count that is wider than what it sits on.
  corner: {
    position: 'absolute',
    top: -15,
    right: -30,
    width: 60,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
