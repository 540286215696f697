import {normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {TamoButton, type TamoButtonProps} from './TamoButton'

type ButtonConfig = TamoButtonProps & {content?: ReactNode}

type TamoButtonGroupProps = {
  onCancel?: TamoButtonProps['onPress']
  onOk?: TamoButtonProps['onPress']
  cancelConfig?: ButtonConfig
  oKConfig?: ButtonConfig
  style?: StyleProp<ViewStyle>
}

export function TamoButtonGroup({onCancel, onOk, cancelConfig = {}, oKConfig = {}, style}: TamoButtonGroupProps) {
  const {content: cancelText, style: cancelStyle, ...cancel} = cancelConfig
  const {content: okText, style: okStyle, ...ok} = oKConfig
  return (
    <View style={[styles.row, style]}>
      <TamoButton onPress={onCancel} {...cancel} style={[styles.button, styles.cancel, cancelStyle]}>
        {cancelText || '取消'}
      </TamoButton>
      <TamoButton onPress={onOk} {...ok} type="primary" style={[styles.button, styles.ok, okStyle]}>
        {okText || '确认'}
      </TamoButton>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: normalize(16)},
  button: {flex: 1, borderRadius: TOKEN.border_radius_s},
  cancel: {marginRight: normalize(6)},
  ok: {marginLeft: normalize(6)},
})
