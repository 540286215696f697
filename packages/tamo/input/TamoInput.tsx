/*
 * A `TextField` that can be cleared by default and has the house's text look.
 */
import {colors, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'
import {TextField, type TextFieldProps} from './TextField'

export type TamoInputProps = TextFieldProps & {
  /** Without effect: the input never has a border. */
  bordered?: boolean
}

/**
 * A given `style` replaces `styles.text` whole, so its size and colour go too.
 */
export const TamoInput = ({clearable = true, style = styles.text, bordered: _bordered, ...props}: TamoInputProps) => (
  <TextField clearable={clearable} style={style} {...props} />
)

const styles = StyleSheet.create({text: {fontSize: TOKEN.font_size_5, color: colors.font333}})
