import {colors, TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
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
      style={style ?? [styles.text, {height: high}]}
      maxLength={200}
      onContentSizeChange={event => {
        setHeight(event.nativeEvent.contentSize?.height)
        onContentSizeChange?.(event)
      }}
    />
  )
}

const line = TOKEN.font_size_5 * 1.5

const styles = StyleSheet.create({
  text: {fontSize: TOKEN.font_size_5, lineHeight: line, minHeight: line, color: colors.font333},
})
