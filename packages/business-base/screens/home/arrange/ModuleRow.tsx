/*
 * Draws one row of the layout editor: a button that removes, the name, and a handle that drags. It
 * keeps no state. The list tells it whether it is the last one or being dragged, and gets the
 * gestures back through onRemove and onLift.
 */
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {Pressable, StyleSheet, View} from 'react-native'

type ModuleRowProps = {label: string; last: boolean; lifted: boolean; onRemove(): void; onLift(): void}

/** Its handle drags it at once, its name after a long press. */
export function ModuleRow({label, last, lifted, onRemove, onLift}: ModuleRowProps) {
  // The handle claims the touch itself, since the responder is granted when the finger comes down,
  // without waiting for a press to end. The name is left out of accessibility and the tab order,
  // as both buttons already carry the label.
  return (
    <View style={[styles.row, !last && styles.line, lifted && styles.lifted]}>
      <Pressable role="button" aria-label={`移除${label}`} style={styles.part} onPress={onRemove}>
        <TamoIconfont aria-hidden name="xianxingjianshao" size={20} color={TOKEN.red_10} />
      </Pressable>
      <Pressable accessible={false} tabIndex={-1} style={styles.name} onLongPress={onLift}>
        <TamoText font_size_4 semiBold numberOfLines={1} selectable={false}>
          {label}
        </TamoText>
      </Pressable>
      <View
        role="button"
        aria-label={`拖动${label}`}
        style={styles.part}
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => void onLift()}
      >
        <TamoIconfont aria-hidden name="caidan" size={18} color={TOKEN.grey_25} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {height: 48, flexDirection: 'row', paddingHorizontal: 4, backgroundColor: '#fff'},
  line: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: TOKEN.grey_1},
  lifted: {boxShadow: '0 2px 10px rgba(0,0,0,0.15)'},
  part: {justifyContent: 'center', paddingHorizontal: 12},
  name: {flex: 1, justifyContent: 'center'},
})
