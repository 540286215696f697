/*
 * Shows the newest notices and opens the one that is tapped. Coming back into focus replaces the
 * query params, which has the list ask again, so that a notice just read doesn't stay starred.
 * Leaving through the page's back button recounts the unread ones for the shared store.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {ProList} from '@tamo/common/components/ProList'
import {XLoading} from '@tamo/common/components/XLoading'
import {useBottom} from '@tamo/core/hooks'
import {presentAsker, type RequestOptions} from '@tamo/core/requests'
import {type NoticeItem, noticeServer} from '@tamo/core/requests/endpoints'
import {recordsIn} from '@tamo/core/utilities'
import {useCallback, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useOpening} from '../opening'
import {NoticeRender} from './NoticeRender'
import {openNotice} from './openNotice'
import {useNoticeUnreadStore} from './useNoticeUnreadStore'

/**
 * A function, because React calls it for the first state and again as an updater, and gets a new
 * object both times. A constant would be the same state again and cause no render.
 */
const newestFirst = () => ({orders: [{property: 'create_time', direction: 'DESC'}]})

/** The first page is all that is shown. */
async function getQueryList(query: object, options?: RequestOptions) {
  const content = recordsIn(await noticeServer.getNoticeLists.data(query, options))
  return {content, total_elements: content.length, total_pages: 0}
}

async function countUnread() {
  const asker = presentAsker()
  const count = await noticeServer.getNotReadLists.data({}, {callerTells: true})
  // If somebody else has become the asker while the reply was on its way, the count is dropped, or
  // it would be shown to the wrong person.
  if (asker === presentAsker()) useNoticeUnreadStore.getState().setUnreadCount(count)
}

/** The notices of site development and engineering. */
export function NoticeMessage() {
  const navigation = useNavigation()
  const {send: open, sending} = useOpening(openNotice)
  const bottom = useBottom()
  const [params, setParams] = useState(newestFirst)
  // The first focus comes with the mount, at which the list loads by itself.
  const seen = useRef(false)
  // The empty dependency list matters: a new callback on each render would run again while in
  // focus, set new params and so render without end.
  useFocusEffect(
    useCallback(() => {
      if (seen.current) setParams(newestFirst)
      seen.current = true
    }, []),
  )

  function leave() {
    // Not waited for, so a slow or failed count doesn't hold up the way back.
    countUnread().catch(() => console.warn('unread notices not counted'))
    if (navigation.canGoBack()) navigation.goBack()
  }

  return (
    <PageWrapper title="消息提醒" onBack={leave}>
      <View style={styles.body}>
        <ProList<NoticeItem>
          request={getQueryList}
          params={params}
          stateless
          contentContainerStyle={bottom}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => <NoticeRender data={item} onOpen={open} />}
        />
        <XLoading loading={sending} />
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({body: {flex: 1}})
