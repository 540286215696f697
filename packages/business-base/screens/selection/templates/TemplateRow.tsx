/*
 * Shows one filter template as a row that is pressed to choose it, starred to make it the default
 * and swiped open to delete it. The row sends the requests for deletion and default itself, but
 * changes nothing in the list: once a request has succeeded it tells its parent, which drops the
 * row or loads again. Whether it is chosen, the default or swiped open comes from the parent too.
 */
import {SwipeRow} from '@tamo/common/blocks/SwipeRow'
import {confirm} from '@tamo/common/components/confirm'
import {useSend} from '@tamo/core/requests'
import {type QueryTemplate, queryTemplateApi} from '@tamo/core/requests/endpoints'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, Pressable, StyleSheet, Text, View} from 'react-native'
import {pictures} from './pictures'

type TemplateRowProps = {
  template: QueryTemplate
  chosen: boolean
  /**
   * Apart from `chosen`: the default keeps its filled star while another template is chosen.
   */
  isDefault: boolean
  /**
   * A single row is both first and last, and so gets all four round corners and no line below.
   */
  first: boolean
  last: boolean
  /**
   * Held by the parent, which can so keep no more than one row open and close it when the list
   * scrolls.
   */
  open: boolean
  onOpenChange(open: boolean): void
  onPress(): void
  onDeleted(): void
  onMadeDefault(): void
}

export function TemplateRow({template: {id, name}, chosen, isDefault, first, last, ...row}: TemplateRowProps) {
  // Two senders, so that only a running deletion, and not a change of the default, dims and
  // disables the row.
  const deletion = useSend(queryTemplateApi.delFlag)
  const promotion = useSend(queryTemplateApi.updateFlag)

  async function remove() {
    const sure = await confirm({title: '提示', text: '确认删除？', cancelText: '取消', confirmText: '确认'})
    // Before the answer is looked at, so the row closes after "取消" as well.
    row.onOpenChange(false)
    // A falsy result of `send` ends it here: the row stays, without the message of success.
    if (!sure || !(await deletion.send({id}))) return
    row.onDeleted()
    showToast('删除成功')
  }
  async function makeDefault() {
    // The star isn't filled here. It changes when the parent's next load brings the new default.
    if (await promotion.send({id})) row.onMadeDefault()
  }

  // While the deletion runs, choosing, starring and deleting again are all disabled. Should it
  // fail, the row can be used again.
  const leaving = deletion.sending
  return (
    <SwipeRow
      open={row.open}
      onOpenChange={row.onOpenChange}
      style={[styles.card, first && styles.first, last && styles.last]}
      actionWidth={78}
      action={
        <Pressable role="button" aria-label={`删除${name}`} disabled={leaving} style={styles.delete} onPress={remove}>
          <Text style={styles.deleteText}>删除</Text>
        </Pressable>
      }
    >
      <View style={styles.row}>
        <Pressable
          role="radio"
          aria-checked={chosen}
          disabled={leaving}
          style={[styles.pick, leaving && styles.leaving]}
          // A screen reader takes the swipes for itself.
          accessibilityActions={[{name: 'delete', label: '删除'}]}
          onAccessibilityAction={remove}
          onPress={row.onPress}
        >
          <Text numberOfLines={1} style={[styles.name, chosen && styles.chosen]}>
            {name}
          </Text>
          {chosen ? <Image source={pictures.chosen} style={styles.picture} /> : null}
        </Pressable>
        <Pressable
          role="button"
          aria-label={isDefault ? `${name}是默认模板` : `将${name}设为默认`}
          disabled={isDefault || leaving}
          style={styles.star}
          onPress={makeDefault}
        >
          <Image source={isDefault ? pictures.filledStar : pictures.hollowStar} style={styles.picture} />
        </Pressable>
        {last ? null : <View style={styles.line} />}
      </View>
    </SwipeRow>
  )
}

const styles = StyleSheet.create({
  card: {backgroundColor: colors.white},
  first: {borderTopLeftRadius: 12, borderTopRightRadius: 12},
  last: {borderBottomLeftRadius: 12, borderBottomRightRadius: 12},
  row: {height: 44, flexDirection: 'row', backgroundColor: colors.white},
  pick: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2, paddingLeft: TOKEN.space_3},
  leaving: {opacity: 0.4},
  name: {flex: 1, color: TOKEN.grey_10, fontSize: TOKEN.font_size_4},
  chosen: {color: colors.blue},
  star: {width: 44, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 20, height: 20},
  line: {
    position: 'absolute',
    left: TOKEN.space_3,
    right: 0,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
    backgroundColor: '#E5E6EA',
  },
  delete: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.red},
  deleteText: {color: colors.white, fontSize: TOKEN.font_size_4},
})
