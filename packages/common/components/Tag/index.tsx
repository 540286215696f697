import {cs} from '@tamo/common/styles'
import {Children} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View} from 'react-native'
import {Button, type ButtonProps} from '../Button'

type TagProps = Pick<ButtonProps, 'containerStyle' | 'buttonStyle' | 'titleStyle' | 'onPress' | 'children'> & {
  active?: boolean
  /** Of the text while the tag is not active. */
  disabledTextStyle?: StyleProp<TextStyle>
  /** "small" makes it as narrow as on a small phone. */
  buttonSize?: string
}

/** One of several choices. Without a text it only keeps a place in its row. */
export function Tag({
  active = false,
  buttonSize,
  containerStyle,
  buttonStyle,
  titleStyle,
  disabledTextStyle,
  onPress,
  children,
}: TagProps) {
  const {width} = useWindowDimensions()
  const box = [{minWidth: width < 325 || buttonSize === 'small' ? 80 : 100}, containerStyle]
  if (!children) return <View style={[styles.face, box]} />
  return (
    <Button
      radius={20}
      aria-selected={active}
      containerStyle={box}
      buttonStyle={[styles.face, active ? styles.active : cs.btnGrey, buttonStyle]}
      titleStyle={[cs.fz13, active ? cs.first : [cs.black, disabledTextStyle], titleStyle]}
      onPress={onPress}
    >
      {textOf(children)}
    </Button>
  )
}
Tag.displayName = 'Tag'

/** A text written in pieces, like `{count} 家`, is one title. */
function textOf(children: TagProps['children']) {
  const pieces = Children.toArray(children)
  return pieces.some(piece => typeof piece === 'object') ? children : pieces.join('')
}

const styles = StyleSheet.create({
  face: {height: 34, paddingVertical: 0},
  active: {backgroundColor: '#E8F4FF'},
})
