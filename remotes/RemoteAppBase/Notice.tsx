/*
 * Lists announcements for the signed-in person and opens one on a press. ProList gets its pages
 * from the request built with userInfos, and the details page gets only the id.
 */
import {PageWrapper, ProList} from '@tamo/common'
import {announcementsFor, type UserNoticeItem} from '@tamo/core/requests/endpoints'
import {TamoCard, TamoText, TOKEN} from '@tamo/tamo'
import {StyleSheet} from 'react-native'
import type {RemoteScreenProps} from '../types'

/** The head office's announcements. */
export default function Notice({authModel, navigation}: RemoteScreenProps) {
  // An announcement that is read gets no tag at all. The id is turned into a string because list
  // keys have to be strings.
  return (
    <PageWrapper title="公告" theme="light-content">
      <ProList<UserNoticeItem>
        request={announcementsFor(authModel.state.userInfos).page}
        stateless
        keyExtractor={({id}) => String(id)}
        renderItem={({item: {id, title, read, create_time}}) => (
          <TamoCard
            title={title}
            tagConfig={read ? undefined : {type: 'error', text: '未读'}}
            onPress={() => navigation.navigate('RemoteAppBase.Details', {id})}
          >
            <TamoText grey_45 font_size_2 style={styles.time}>
              {create_time}
            </TamoText>
          </TamoCard>
        )}
      />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({time: {marginTop: TOKEN.space_2}})
