/*
 * Centres the children of a `Flex` on both axes; the caller's `style` comes last and can override
 * that.
 */
import {StyleSheet} from 'react-native'
import {Flex, type FlexProps} from '../Flex'

export function Center({style, ...box}: FlexProps) {
  return <Flex {...box} style={[styles.center, style]} />
}
Center.displayName = 'Center'

const styles = StyleSheet.create({center: {alignItems: 'center', justifyContent: 'center'}})
