/*
 * Shows a heading with the number of notices and the first two of them, all in one area that opens
 * the full list. The load runs only for people with one of two systems. From it comes one value
 * with three states that steers the whole card: undefined while loading or after a failure, an
 * empty list, or a list with entries.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {shared, useLoad} from '@tamo/core/requests'
import {isEngineering, moduleNameMapper, type NoticeItem, noticeServer} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {on} from '@tamo/phone/events'
import {TamoBadge} from '@tamo/tamo/badge'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {StateLine} from '@tamo/tamo/page-body/StateLine'
import {TamoText} from '@tamo/tamo/text'
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {Image, Pressable, StyleSheet, View} from 'react-native'
import {hasSystem} from '../../../../todos'
import {ModuleCard} from '../ModuleCard'
import {pictures} from '../pictures'
import type {ModuleProps} from '../types'

/**
 * The order is asked of the service, and the card relies on it: the first two records are taken as
 * the newest without sorting.
 */
const loadNews = shared(async (_: undefined, options) =>
  recordsIn(await noticeServer.getNoticeLists.data({orders: [{property: 'create_time', direction: 'DESC'}]}, options)),
)

/** How many notices of site development and engineering there are, and the two newest. */
export function News(_: ModuleProps) {
  const enabled = authModel.use(({userInfos}) => hasSystem(userInfos, 'KMS') || hasSystem(userInfos, 'EMS'))
  const {data, failed, again} = useLoad(loadNews, undefined, {enabled})
  // A load that is not enabled brings no data, which would look like one still running. The empty
  // list makes the card say 暂无消息 instead.
  const news = enabled ? data : []
  useEffect(() => on('MessageRefresh', again), [again])

  // The line for loading and failure stands outside the pressable area, so that a press on its
  // retry does not open the list as well. The minimum height applies only while loading, and the
  // badge is given at most 99: 150 records pass on 99.
  return (
    <ModuleCard containerStyle={!news && !failed && styles.loading}>
      <Pressable role="link" onPress={() => rootNavigation.navigate('noticeMessage')} style={styles.content}>
        <View style={[styles.row, news?.length ? styles.ruled : null]}>
          <TamoText font_size_5 semiBold style={styles.rest}>
            最新消息
          </TamoText>
          <TamoText font_size_3 grey_45>
            {news && (news.length ? '全部消息' : '暂无消息')}
          </TamoText>
          <TamoBadge count={Math.min(news?.length ?? 0, 99)} />
          <TamoIconfont name="youjiantou" size={normalize(13)} color={TOKEN.grey_45} />
        </View>
        {news?.slice(0, 2).map((item, place) => (
          <NewsLine key={place} item={item} />
        ))}
      </Pressable>
      {!news && <StateLine text={failed ?? '加载中...'} onRetry={failed ? again : undefined} />}
    </ModuleCard>
  )
}

/**
 * The module decides which field says something: engineering notices show their title, the others
 * their memo.
 */
const NewsLine = ({item: {module, title, memo}}: {item: NoticeItem}) => (
  <View style={[styles.row, styles.line]}>
    <Image source={pictures.news} style={styles.picture} />
    <TamoText font_size_3>{textIn(moduleNameMapper[module])}</TamoText>
    <TamoText font_size_3 grey_45 numberOfLines={1} style={styles.rest}>
      {textIn(isEngineering(module) ? title : memo)}
    </TamoText>
  </View>
)

const styles = StyleSheet.create({
  loading: {minHeight: normalize(118)},
  content: {gap: 12, padding: TOKEN.space_3},
  row: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1},
  ruled: {paddingBottom: 12, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: TOKEN.grey_1},
  line: {gap: TOKEN.space_2},
  rest: {flex: 1},
  picture: {width: normalize(16), height: normalize(16)},
})
