import {Pressable, StyleSheet, View} from 'react-native'
import {hasControls, type PressGroundProps} from './controls'

/**
 * An iPhone makes one stop of all that an `accessible` view holds. Round controls the ground is none, and a stop beneath
 * them takes its press.
 */
export function PressGround({
  name,
  children,
  holdsControls = hasControls(children),
  accessibilityRole,
  accessibilityLabel,
  ...ground
}: PressGroundProps) {
  const {onPress, disabled} = ground
  const own = holdsControls ? {accessible: false} : {accessibilityRole, accessibilityLabel}
  return (
    <Pressable {...ground} {...own}>
      {/* Always a child of its own: controls that come or go leave the content as it is. */}
      {holdsControls && onPress && !disabled ? (
        <View
          accessible
          accessibilityRole={accessibilityRole}
          accessibilityLabel={accessibilityLabel || (typeof name === 'string' && name) || '查看详情'}
          onAccessibilityTap={onPress as () => void}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {children}
    </Pressable>
  )
}
