/*
 * Draws one notice as a card that can be pressed: its wording above, sender and time below. The
 * wording depends on whether the module belongs to engineering, and an unread notice is set apart
 * by darker text and a red star. The card keeps no state; a press hands the whole notice to
 * onOpen.
 */
import {IconAccount, IconClock} from '@tamo/common/assets/icons'
import {Item} from '@tamo/common/components/Item'
import {dayjs} from '@tamo/core/dates'
import {isEngineering, moduleNameMapper, type NoticeItem} from '@tamo/core/requests/endpoints'
import {textIn} from '@tamo/core/utilities'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, Text, View} from 'react-native'
import {isUnread} from './modules'

type NoticeRenderProps = {data: NoticeItem; onOpen(item: NoticeItem): void}

/** The present year goes without saying. */
function getCommitTime(time: string) {
  // An empty time makes an invalid date, which lies in no year, so it comes back as it was given.
  const moment = dayjs(time)
  return moment.isSame(dayjs(), 'year') ? moment.format('MM-DD HH:mm:ss') : time
}

function textOf({module, title, content, business_name, memo}: NoticeItem) {
  // Engineering notices bring their own title and content, on a line each; an empty one leaves no
  // blank line.
  if (isEngineering(module)) return [title, content].map(textIn).filter(Boolean).join('\n')
  const name = textIn(business_name)
  // CLEW with the name 黄 and the memo 新 gives 线索管理 [黄] 新. Without a name the brackets go as well,
  // as the empty text is filtered out.
  return [moduleNameMapper[module], name && `[${name}]`, memo].map(textIn).filter(Boolean).join(' ')
}

export function NoticeRender({data, onOpen}: NoticeRenderProps) {
  const unread = isUnread(data)
  const upper = (
    <Text style={[styles.text, !unread && styles.read]}>
      {textOf(data)}
      {/* A blank that doesn't break: the star never stands alone on a line. */}
      {unread && <Text style={styles.star}>{'\u00a0*'}</Text>}
    </Text>
  )
  // The sender takes the room that is left and is cut to one line, so a long name can't push the
  // time out.
  const lower = (
    <View style={styles.foot}>
      <IconAccount size={12} color={colors.textGrey} />
      <Text numberOfLines={1} style={[styles.detail, styles.sender]}>
        {textIn(data.create_by)}
      </Text>
      <IconClock size={12} color={colors.textGrey} />
      <Text style={styles.detail}>{getCommitTime(textIn(data.create_time))}</Text>
    </View>
  )
  return (
    <Item containerStyle={styles.card} onPress={() => onOpen(data)}>
      <Item.Info data={[{comp: upper}, {comp: lower}]} />
    </Item>
  )
}

const styles = StyleSheet.create({
  card: {padding: TOKEN.space_3},
  text: {color: colors.black, fontSize: 14, fontWeight: 'bold', lineHeight: 21},
  read: {color: TOKEN.grey_45},
  star: {color: colors.red},
  foot: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1, marginTop: TOKEN.space_2},
  detail: {color: TOKEN.grey_45, fontSize: 12},
  sender: {flex: 1},
})
