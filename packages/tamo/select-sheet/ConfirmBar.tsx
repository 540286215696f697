/*
 * Lays out the foot of a sheet: an optional tick-all box at the left and the confirm button with
 * its count at the right.
 */
import {normalize} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {TamoButton} from '../button'
import {TamoCheckbox} from '../checkbox'

type ConfirmBarProps = {
  /** The box "全选", where there is one. */
  all?: {value: boolean; disabled: boolean; onChange: (ticked: boolean) => void}
  /**
   * Only shown, as in `确定（1）`; 0 is shown too and leaves the button enabled.
   */
  count: number
  onConfirm: () => void
}

/**
 * The left half is rendered even without `all`, which keeps the button in the right half.
 */
export const ConfirmBar = ({all, count, onConfirm}: ConfirmBarProps) => (
  <View style={styles.bar}>
    <View style={styles.half}>{all && <TamoCheckbox {...all} gap={normalize(8)} label="全选" />}</View>
    <View style={styles.half}>
      <TamoButton type="primary" square onPress={onConfirm}>
        {`确定（${count}）`}
      </TamoButton>
    </View>
  </View>
)

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', padding: normalize(12)},
  half: {flex: 1},
})
