/*
 * Draws a bar with the number of urgent tasks and opens them on a press. The list and the pause
 * come from `useShopTasks`; the code here chooses the destination. The bar's body and its close
 * button are siblings, so pressing the cross pauses the reminder without opening anything. Both
 * call `snooze`, which empties the list and so removes the bar.
 */
import {useNavigation} from '@react-navigation/native'
import {images} from '@tamo/common/assets'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, Pressable, StyleSheet, Text, View} from 'react-native'
import {useShopTasks} from './useShopTasks'

/** Floats over the foot of the home while the store has urgent tasks. `loading`: the home is being reloaded. */
export function SmsTaskNotify({loading}: {loading: boolean}) {
  const navigation = useNavigation()
  const {tasks, snooze} = useShopTasks(loading)
  // Also the case during a pause, when the hook hands out an empty list.
  if (!tasks.length) return null

  function open() {
    // Keeps the bar from waiting there on a quick return. `tasks` is still this render's list
    // below, as the state change can't empty it.
    snooze()
    // A single task leads to its own page; three tasks, or one without a `fid`, lead to the list.
    // Comparing with `undefined` lets a `fid` of 0 count.
    const fid = tasks.length === 1 ? tasks[0]?.fid : undefined
    if (fid === undefined) navigation.navigate('RemoteAppSms.ShopTodoList')
    else if (tasks[0].task_type === 'REFORM')
      navigation.navigate('RemoteAppSms.TaskDetail', {fid, reform_type: 'REFORM'})
    else navigation.navigate('RemoteAppSms.CommonTaskDetail', {fid})
  }

  return (
    <View style={styles.bar}>
      <Pressable role="button" style={styles.body} onPress={open}>
        <Image source={images['task-notify']} style={styles.picture} />
        <View style={styles.texts}>
          <TamoText semiBold font_size_5 numberOfLines={1}>
            <Text style={styles.count}>{tasks.length}</Text>条重要待办
          </TamoText>
          <TamoText grey_45 font_size_2>
            影响门店经营
          </TamoText>
        </View>
        <View style={styles.button}>
          <TamoText semiBold font_size_3 style={styles.label}>
            去查看
          </TamoText>
        </View>
      </Pressable>
      <Pressable role="button" aria-label="稍后提醒" style={styles.close} onPress={snooze}>
        <TamoIconfontNew name="guanbi" size={12} color={TOKEN.grey_45} />
      </Pressable>
    </View>
  )
}

/**
 * The close button, 28 wide, lies over the bar's corner; the body's right padding of 30 keeps its
 * content out from under it.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    left: 12,
    height: 64,
    borderWidth: 1,
    borderColor: '#FFE4CA',
    borderRadius: 12,
    backgroundColor: '#FFF3EB',
    boxShadow: '0 2px 10px rgba(140, 62, 0, 0.12)',
  },
  body: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 10, paddingRight: 30},
  picture: {width: 44, height: 44},
  texts: {flex: 1},
  count: {color: '#FF2121'},
  button: {paddingHorizontal: 14, paddingVertical: 6, borderRadius: 16, backgroundColor: '#FF6F00'},
  label: {color: '#fff'},
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
