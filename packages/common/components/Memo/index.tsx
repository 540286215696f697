/*
 * A remark field whose name, placeholder, rule and input style a caller can each replace.
 */
import {RANGE} from '@tamo/core/numbers'
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {TextField, type TextFieldProps} from '../TextField'

/**
 * Blanks at both ends do not count, and a missing entry passes.
 */
const rules = {validate: (entry: unknown) => String(entry ?? '').trim().length <= RANGE.MAX.MEMO}

export const Memo = ({name = 'memo', ...props}: Partial<TextFieldProps>) => (
  <TextField name={name} placeholder="请输入备注" rules={rules} inputStyle={styles.input} {...props} />
)

const styles = StyleSheet.create({input: {backgroundColor: colors.white}})
