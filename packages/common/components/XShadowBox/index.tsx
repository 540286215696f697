/*
 * Draws a white, rounded box with a shadow around its children, and nothing at all without them,
 * so no bare shadow is left behind.
 */
import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {StyleSheet, View, type ViewProps} from 'react-native'

/** Style entries can be given as properties of their own. */
type XShadowBoxProps = BoxStyleProps & ViewProps

export function XShadowBox({children, ...box}: XShadowBoxProps) {
  // Sorts the style entries from the view's own properties. In the list below later entries win,
  // so `style` overrides both the entries and the defaults.
  const [look, view] = splitView(box)
  return children ? (
    <View {...view} style={[styles.box, look, view.style]}>
      {children}
    </View>
  ) : null
}

const styles = StyleSheet.create({
  box: {borderRadius: 5, backgroundColor: '#fff', boxShadow: '0 1px 3px rgba(29, 33, 41, 0.16)'},
})
