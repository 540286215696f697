import {colors} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {Button} from '../Button'

type ButtonGroupProps = {
  resetText?: string
  okText?: string
  resetTitleStyle?: StyleProp<TextStyle>
  okTitleStyle?: StyleProp<TextStyle>
  onReset?: () => void
  onOk?: () => void
}

/** The pair at the foot of a sheet: back to the start, or take it. */
export function ButtonGroup({
  resetText = '重置',
  okText = '确定',
  resetTitleStyle,
  okTitleStyle,
  onReset,
  onOk,
}: ButtonGroupProps) {
  return (
    <View style={styles.pair}>
      <Button
        title={resetText}
        radius={0}
        containerStyle={styles.half}
        buttonStyle={[styles.button, styles.reset]}
        titleStyle={[styles.resetTitle, resetTitleStyle]}
        onPress={() => onReset?.()}
      />
      <Button
        title={okText}
        radius={0}
        containerStyle={styles.half}
        buttonStyle={styles.button}
        titleStyle={okTitleStyle}
        onPress={() => onOk?.()}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pair: {flexDirection: 'row', borderRadius: 20, overflow: 'hidden'},
  half: {flex: 1},
  button: {height: 40},
  reset: {backgroundColor: colors.btnGrey},
  resetTitle: {color: colors.blackGray},
})
