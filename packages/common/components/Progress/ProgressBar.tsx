/*
 * Draws a horizontal bar as two boxes, the inner one as wide as the filled percentage of the
 * outer. Screen readers get that same percentage, rounded.
 */
import {safeMath} from '@tamo/core/numbers'
import {colors} from '@tamo/theme/constants'
import {type ColorValue, View, type ViewProps} from 'react-native'

export type ProgressBarProps = ViewProps & {
  /** The filled share, 0 to 1. */
  progress?: number
  color?: ColorValue
  unfilledColor?: ColorValue
  /** As wide as its box unless given. */
  width?: number | null
  height?: number
  borderWidth?: number
  borderColor?: ColorValue
  borderRadius?: number
}

/**
 * The defaults of `borderColor` and `borderRadius` read `color` and `height`, so they must stand
 * after them.
 */
export function ProgressBar({
  progress,
  color = colors.first,
  unfilledColor = colors.lineGrey,
  width,
  height = 6,
  borderWidth = 0,
  borderColor = color,
  borderRadius = height / 2,
  accessibilityLabel = '进度',
  style,
  ...view
}: ProgressBarProps) {
  // 0.07 gives 7, where plain `0.07 * 100` gives 7.000000000000001. 1.25 gives 125 and is cut to
  // 100; a negative share ends at 0.
  const filled = Math.min(Math.max(safeMath.multiply(progress, 100), 0), 100)
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      {...view}
      style={[
        {width, borderWidth, borderColor, borderRadius, overflow: 'hidden', backgroundColor: unfilledColor},
        style,
      ]}
    >
      <View style={{width: `${filled}%`, height, backgroundColor: color}} />
    </View>
  )
}
