/*
 * Draws a label on a gradient, rounded on its left side alone.
 */
import {gradients} from '@tamo/theme/constants'
import type {GivenList} from '@tamo/theme/entries'
import {Gradient} from '@tamo/theme/gradient'
import {StyleSheet, Text} from 'react-native'

type XBadgeProps = {name: string; colors?: GivenList<string>}

/** A label that hangs on the right edge of a card. */
export function XBadge({name, colors}: XBadgeProps) {
  // A name of three characters or more gets 75, a shorter or missing one 70; longer text is cut to
  // one line. Null colours fall back to orange, as missing ones do.
  return (
    <Gradient colors={colors ?? gradients.orange} style={[styles.badge, {width: name?.length > 2 ? 75 : 70}]}>
      <Text style={styles.text} numberOfLines={1}>
        {name}
      </Text>
    </Gradient>
  )
}

const styles = StyleSheet.create({
  badge: {
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 4,
    borderTopLeftRadius: 100,
    borderBottomLeftRadius: 100,
  },
  text: {color: '#fff', fontSize: 14},
})
