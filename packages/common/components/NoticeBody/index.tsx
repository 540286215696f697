/*
 * Shows an announcement's text in a box that grows to the height the text reports, and below it
 * the attachments, if there are any. NoticeHtmlView passes on each message that isn't a link, and
 * takeHeight turns the usable ones into the height of the box.
 */
import {later} from '@tamo/core/navigation'
import type {UserNoticeDetail} from '@tamo/core/requests/endpoints'
import {recordsIn, textIn} from '@tamo/core/utilities'
import type {WebViewMessage} from '@tamo/phone/web-view'
import {TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ProText} from '../ProText'
import {NoticeHtmlView} from './NoticeHtmlView'

// The home draws announcements, and must not wait for the viewers of their attachments.
const Files = later(async () => (await import('../Files')).Files)

/**
 * Records without a usable address are dropped here, before anything is counted or drawn.
 */
export const attachmentsOf = ({files}: UserNoticeDetail) => recordsIn(files).filter(({url}) => textIn(url))

/** The text of an announcement at its whole height, and its attachments. */
export function NoticeBody({notice}: {notice: UserNoticeDetail}) {
  // Holds the place until the text has posted its first height.
  const [height, setHeight] = useState(100)
  // The count, the addresses and the names all come from this one filtered list, so the index that
  // Files hands to nameComponent fits the same attachment.
  const files = attachmentsOf(notice)

  // The announcement's own scripts may post anything.
  function takeHeight({nativeEvent}: WebViewMessage) {
    const posted = Number(nativeEvent.data)
    // A word becomes NaN and is ignored. Zero and negative numbers are ignored as well, since they
    // would fold the text away.
    if (Number.isFinite(posted) && posted > 0) setHeight(posted)
  }

  return (
    <>
      <View style={{height}}>
        <NoticeHtmlView data={textIn(notice.content)} onMessage={takeHeight} />
      </View>
      {files.length > 0 && (
        <>
          <ProText style={styles.count}>{files.length}个附件</ProText>
          <Files
            data={files.map(({url}) => textIn(url))}
            nameComponent={index => (
              <ProText numberOfLines={1} style={styles.name}>
                {textIn(files[index].name) || '附件'}
              </ProText>
            )}
          />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  count: {marginVertical: TOKEN.space_2, color: TOKEN.grey_45, fontSize: TOKEN.font_size_2},
  name: {color: TOKEN.grey_10, fontSize: TOKEN.font_size_3},
})
