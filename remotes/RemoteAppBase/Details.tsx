/*
 * Shows one announcement with its title, origin and body. If the route carries the whole
 * announcement, it is drawn at once and nothing is requested; otherwise it is loaded by its id.
 * Both ways end in the same `PageBody`, which hands the notice to the drawing function.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {NoticeBody} from '@tamo/common/components/NoticeBody'
import {businessDeptListType} from '@tamo/core/enums'
import {reloadLists, useLoad} from '@tamo/core/requests'
import {announcementsFor, type UserNoticeDetail} from '@tamo/core/requests/endpoints'
import {ScrollView, StyleSheet, Text} from 'react-native'
import type {RemoteScreenProps} from '../types'

/** One announcement: the opener hands over the whole of it, or only its id. */
export default function Details({authModel, route}: RemoteScreenProps) {
  const given = (route?.params ?? {}) as UserNoticeDetail
  // The presence of the key decides, not its value: an announcement with an empty `content` still
  // counts as whole and isn't loaded.
  const whole = 'content' in given
  const {read} = announcementsFor(authModel.state.userInfos)
  // `finally` passes the result or the error on unchanged, and reloads the lists after a failed
  // request too.
  const load = useLoad(
    // The service marks it as read, which the list behind shows.
    (body: UserNoticeDetail, options) => read.data(body, options).finally(reloadLists),
    {id: given.id},
    {enabled: !whole},
  )
  // A given announcement is wrapped as `{data: given}`, the shape of a finished load, so
  // `PageBody` needs no second case.
  return (
    <PageWrapper title="公告详情" theme="light-content">
      <PageBody load={whole ? {data: given} : load} empty="公告不存在或已撤回">
        {notice => (
          <ScrollView style={styles.page} contentContainerStyle={styles.content}>
            <Text style={styles.title}>{notice.title}</Text>
            <Text style={styles.origin}>
              {businessDeptListType[notice.create_business_dept ?? '']} {notice.create_time}
            </Text>
            <NoticeBody notice={notice} />
          </ScrollView>
        )}
      </PageBody>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: '#fff'},
  content: {padding: 16},
  title: {fontSize: 19, fontWeight: '600', lineHeight: 28, color: '#1D2129'},
  origin: {marginTop: 4, marginBottom: 16, fontSize: 12, color: '#86909C'},
})
