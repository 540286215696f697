import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {ScrollBox, type ScrollBoxProps} from '@tamo/theme/scroll-box'
import {Children, isValidElement, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {XAlertTop} from '../../components/XAlertTop'
import {XText} from '../../components/XText'

type AlertBodyProps = Pick<ScrollBoxProps, 'within' | 'children'> & {style?: StyleProp<ViewStyle>}

/** For the box of a dialog: it leaves some backdrop, and its body gives way. */
export const withinWindow: ViewStyle = {maxHeight: '80%'}

/** Of what a dialog says. */
export const messageStyle: TextStyle = {color: colors.blackGray, lineHeight: 22}

const isHead = (child: ReactNode) => isValidElement(child) && child.type === XAlertTop

/** What stands between the title and the buttons of a dialog. A long one scrolls, so that they stay within reach. */
export function AlertBody({within, style = styles.centered, children}: AlertBodyProps) {
  const parts = Children.toArray(children)
  return (
    <>
      {/* Its picture stands out of the dialog, where a scrolling box would cut it. */}
      {parts.filter(isHead)}
      <ScrollBox within={within} contentContainerStyle={style}>
        {coverWords(
          parts.filter(part => !isHead(part)),
          <XText style={[messageStyle, styles.words]} />,
        )}
      </ScrollBox>
    </>
  )
}

const styles = StyleSheet.create({
  centered: {alignItems: 'center'},
  words: {padding: 12, textAlign: 'center'},
})
