/*
 * Draws two buttons side by side, each in half of the row, the left one to cancel and the right
 * one to confirm. The confirm handler goes through `once`, while the cancel handler reaches its
 * button as it is.
 */
import {once} from '@tamo/theme/floating'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {XButton} from '../XButton'

type XButtonGroupsProps = ViewProps & {
  cancelText?: string
  confirmText?: string
  onCancel?: () => void
  onConfirm?: () => void
}

export function XButtonGroups({
  cancelText = '取消',
  confirmText = '确定',
  onCancel,
  onConfirm,
  ...row
}: XButtonGroupsProps) {
  // The caller's props come last, so a `style` among them replaces `styles.row`, its
  // `flexDirection` included.
  return (
    <View style={styles.row} {...row}>
      <View style={styles.half}>
        <XButton title={cancelText} onPress={onCancel} />
      </View>
      <View style={styles.half}>
        <XButton title={confirmText} onPress={once(onConfirm)} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, half: {width: '50%'}})
