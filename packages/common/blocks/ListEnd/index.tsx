import {colors} from '@tamo/theme/constants'
import {StyleSheet, Text} from 'react-native'

/** Says under the last row whether more will follow. */
export const ListEnd = ({more}: {more: boolean}) => <Text style={styles.text}>{more ? '加载中...' : '已加载全部'}</Text>

const styles = StyleSheet.create({
  text: {marginHorizontal: 15, marginVertical: 3, color: colors.font999, fontSize: 14, textAlign: 'center'},
})
