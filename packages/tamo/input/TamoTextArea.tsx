import {colors, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useState} from 'react'
import {Platform, StyleSheet, View} from 'react-native'
import {coverStringAndNodeToNode} from '../text'
import {TamoInput, type TamoInputProps} from './TamoInput'

type TamoTextAreaProps = TamoInputProps & {
  /** It is never lower than these. */
  rows?: number
  /** Height of one row until there is content to measure. */
  initHeight?: number
  /** Without effect: the area grows with its text. */
  textareaMaxHeight?: number
}

/** Always takes 200 characters, whatever `maxLength` says. */
export function TamoTextArea({
  rows = 1,
  initHeight = 35,
  maxLength: _maxLength,
  textareaMaxHeight: _maxHeight,
  onContentSizeChange,
  prefix,
  style,
  ...props
}: TamoTextAreaProps) {
  const [height, setHeight] = useState<number | undefined>(rows * initHeight)
  // A covered field tells 0.
  const high = height === undefined ? undefined : Math.max(height, rows * line)
  return (
    <TamoInput
      multiline
      numberOfLines={rows}
      textAlignVertical="top"
      {...props}
      {...(growsByItself && {numberOfLines: undefined})}
      prefix={growsByItself && !style ? <Rows high={rows * line}>{prefix}</Rows> : prefix}
      style={style ?? [styles.text, growsByItself ? styles.filling : {height: high}]}
      maxLength={200}
      onContentSizeChange={event => {
        setHeight(event.nativeEvent.contentSize?.height)
        onContentSizeChange?.(event)
      }}
    />
  )
}

/** Keeps the room for the rows beside the text: a least height of the text itself would stand out of a low sheet. */
const Rows = ({high, children}: {high: number; children?: ReactNode}) => (
  <View style={[styles.rows, {minHeight: high}]}>{coverStringAndNodeToNode(children)}</View>
)

// An iPhone tells the size of the text only after a new layout, which a set height or `numberOfLines` would prevent.
const growsByItself = Platform.OS === 'ios'

const line = TOKEN.font_size_5 * 1.5

const styles = StyleSheet.create({
  text: {fontSize: TOKEN.font_size_5, lineHeight: line, minHeight: line, color: colors.font333},
  rows: {flexDirection: 'row', alignItems: 'flex-start'},
  filling: {alignSelf: 'stretch'},
})
