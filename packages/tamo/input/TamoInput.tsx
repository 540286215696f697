import {colors, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'
import {TextField, type TextFieldProps} from './TextField'

export type TamoInputProps = TextFieldProps & {
  /** Without effect: the input never has a border. */
  bordered?: boolean
}

export const TamoInput = ({bordered: _bordered, ...props}: TamoInputProps) => (
  <TextField clearable style={styles.text} {...props} />
)

const styles = StyleSheet.create({text: {fontSize: TOKEN.font_size_5, color: colors.font333}})
