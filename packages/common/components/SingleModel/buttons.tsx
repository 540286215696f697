import {commonStyles} from '@tamo/common/styles'
import {StyleSheet} from 'react-native'
import {Button, type ButtonProps} from '../Button'

export const ConfirmButton = ({buttonStyle, ...props}: ButtonProps) => (
  <Button {...props} buttonStyle={[commonStyles.primaryBtn, styles.face, buttonStyle]}>
    确定
  </Button>
)

export const CancelButton = ({buttonStyle, containerStyle, ...props}: ButtonProps) => (
  <Button
    {...props}
    containerStyle={[styles.apart, containerStyle]}
    buttonStyle={[commonStyles.primaryBtn, styles.face, styles.grey, buttonStyle]}
  >
    取消
  </Button>
)

const styles = StyleSheet.create({
  face: {paddingVertical: 0},
  apart: {marginRight: 20},
  grey: {backgroundColor: '#D7D7D7'},
})
