import {dateManipulation} from '@tamo/core/dates'
import {coverWords} from '@tamo/tamo/text'
import {PressGround} from '@tamo/theme/press-ground'
import type {ReactNode} from 'react'
import {type StyleProp, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {cs} from '../../styles'
import {XText} from '../XText'

export type InfoLineProps = {
  /** Two labels, with two values, make two columns. */
  label?: string | readonly string[]
  value?: ReactNode
  /** "YYYY-MM-DD HH:mm:ss"; stands after the value. */
  time?: string | null
  /** False masks the value, unless the line has a time. */
  isShow?: boolean
  /** The time keeps its year. */
  oldTime?: boolean
  /** Of the second column. */
  infoStyle?: StyleProp<TextStyle>
  afterValueComp?: ReactNode
  action?: () => void
  /** Takes the presses on the line from `action`, which keeps those on the arrow. */
  outAction?: () => void
  /** Asks a line of `CardNew` for its arrow. */
  IconArrowRightAction?: unknown
}

/** What the two cards draw differently. */
type Look = {
  line?: StyleProp<ViewStyle>
  text: StyleProp<TextStyle>
  time: StyleProp<TextStyle>
  timeLabel?: StyleProp<TextStyle>
  arrow?: ReactNode
}

export const isPair = (label: InfoLineProps['label']) => Array.isArray(label)

export function InfoLine({look, ...line}: InfoLineProps & {look: Look}) {
  const {label, time, action, outAction} = line
  const Content = isPair(label) ? Pair : time ? Timed : Plain
  const Frame = (action ? PressGround : View) as typeof PressGround
  return (
    <Frame
      name={label}
      // Otherwise its arrow does the same.
      holdsControls={Boolean(outAction)}
      accessibilityRole={action && 'button'}
      onPress={action && (() => (outAction ?? action)())}
      style={[cs.row, cs.ac, look.line]}
    >
      <Content {...line} look={look} />
      {action && !isPair(label) ? look.arrow : null}
    </Frame>
  )
}

type ContentProps = InfoLineProps & {look: Look}

const masked = (value: ReactNode, isShow: unknown = true) => (isShow ? value : '***')

const Plain = ({label, value, isShow, afterValueComp, look}: ContentProps) => (
  <View style={[cs.f1, cs.row, cs.ac, cs.js]}>
    <Text style={[cs.f1, look.text]}>
      {label}：{masked(value, isShow)}
    </Text>
    {coverWords(afterValueComp)}
  </View>
)

const Timed = ({label, value, time, oldTime, look}: ContentProps) => (
  <XText style={[cs.f1, look.time]}>
    <Text style={look.timeLabel}>{label}：</Text>
    {value ? <Text style={look.text}>{value}·</Text> : null}
    {oldTime ? time : dateManipulation(time)}
  </XText>
)

function Pair({label, value, isShow, infoStyle, look}: ContentProps) {
  const [first, second] = Array.isArray(value) ? value : [value]
  return (
    <View style={[cs.f1, cs.row]}>
      <Text style={[cs.f1, look.text]}>
        {label?.[0]}：{masked(first, isShow)}
      </Text>
      {/* The second label brings its own "：", if it wants one. */}
      <Text style={[cs.f1, look.text, infoStyle]}>
        {label?.[1]}
        {masked(second, isShow)}
      </Text>
    </View>
  )
}
