/*
 * Draws a thin horizontal rule as the bottom border of an empty view.
 */
import {colors} from '@tamo/theme/constants'
import {StyleSheet, View} from 'react-native'

export const Divider = () => <View style={styles.line} />

const styles = StyleSheet.create({line: {borderBottomWidth: 0.5, borderBottomColor: colors.bgf0}})
