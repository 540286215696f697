import {cs} from '@tamo/common/styles'
import {Children} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View} from 'react-native'
import {Button, type ButtonProps} from '../Button'

type TagProps = ButtonProps & {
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
  children,
  ...button
}: TagProps) {
  const {width} = useWindowDimensions()
  const box = [styles.box, {minWidth: width < 325 || buttonSize === 'small' ? 80 : 100}, containerStyle]
  if (!children) return <View style={[styles.face, box]} />
  return (
    <Button
      radius={20}
      activeOpacity={1}
      aria-selected={active}
      {...button}
      containerStyle={box}
      buttonStyle={[styles.face, buttonStyle, active ? styles.active : cs.btnGrey]}
      titleStyle={[cs.fz13, titleStyle, active ? cs.first : [cs.black, disabledTextStyle]]}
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
  box: {marginTop: 5, borderRadius: 20},
  face: {height: 34, paddingVertical: 0},
  active: {backgroundColor: '#E8F4FF'},
})
