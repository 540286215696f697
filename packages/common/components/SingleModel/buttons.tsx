/*
 * The confirm and cancel buttons of a dialog, with fixed titles and a common face.
 */
import {commonStyles} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {Button, type ButtonProps} from '../Button'

/**
 * The title follows the spread props, so a caller can't change it, and children are dropped. The
 * caller's style comes last and wins.
 */
export const ConfirmButton = ({buttonStyle, children: _, ...props}: ButtonProps) => (
  <Button {...props} buttonStyle={[commonStyles.primaryBtn, styles.face, buttonStyle]} title="确定" />
)

/**
 * Grey, and 20 apart from the button on its right.
 */
export const CancelButton = ({buttonStyle, containerStyle, titleStyle, children: _, ...props}: ButtonProps) => (
  <Button
    {...props}
    containerStyle={[styles.apart, containerStyle]}
    buttonStyle={[commonStyles.primaryBtn, styles.face, styles.grey, buttonStyle]}
    titleStyle={[styles.onGrey, titleStyle]}
    title="取消"
  />
)

const styles = StyleSheet.create({
  face: {paddingVertical: 0},
  apart: {marginRight: 20},
  grey: {backgroundColor: '#D7D7D7'},
  onGrey: {color: colors.blackGray},
})
