/*
 * Draws a window with one notice: its title, a row of facts, the body in a part that scrolls, and
 * two buttons. It keeps no state of its own. The caller passes the notice and decides through
 * `visible` whether it shows; the back button and both buttons ask for the end through `onClose`.
 * The second button then also takes the notice to the details screen.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {attachmentsOf, NoticeBody} from '@tamo/common/components/NoticeBody'
import {XText} from '@tamo/common/components/XText'
import {dateFormat} from '@tamo/core/dates'
import {businessDeptListType} from '@tamo/core/enums'
import {rootNavigation} from '@tamo/core/navigation'
import type {UserNoticeDetail} from '@tamo/core/requests/endpoints'
import {textIn} from '@tamo/core/utilities'
import {TamoButton} from '@tamo/tamo/button'
import {TamoModal} from '@tamo/tamo/modal'
import {TamoTag} from '@tamo/tamo/tag'
import {colors, normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native'
import {pictures} from '../pictures'

type ForcedReadingProps = {detail: UserNoticeDetail; visible: boolean; onClose(): void}

/**
 * Facts that are missing leave no gap: without a type there is no tag, and of department and date
 * only those that are there get joined. The number of attachments is compared with 0 rather than
 * tested by itself, because a bare 0 would then be rendered outside a text, which React Native
 * refuses.
 */
export function ForcedReading({detail, visible, onClose}: ForcedReadingProps) {
  const {title, type, create_business_dept, create_time} = detail
  const attachments = attachmentsOf(detail).length

  function openDetails() {
    // Navigating changes neither `visible` nor `detail`, so without this call the window would
    // stay open over the details.
    onClose()
    rootNavigation.interrupt('RemoteAppBase.Details', detail)
  }

  return (
    <TamoModal isVisible={visible} showClose={false} onBackButtonPress={onClose} bodyStyle={styles.window}>
      <View style={styles.card}>
        <Text role="heading" numberOfLines={3} style={styles.title}>
          {textIn(title)}
        </Text>
        <View style={styles.facts}>
          {type ? (
            <TamoTag fill="hazy" color="#FF2121" backgroundColor={TOKEN.red_1}>
              {textIn(type)}
            </TamoTag>
          ) : null}
          {attachments > 0 && (
            <View style={styles.attachments}>
              <IconFont name="fujian" size={normalize(16)} color={TOKEN.grey_7} />
              <XText size12 font999>
                {attachments}
              </XText>
            </View>
          )}
          <XText size12 font999 style={styles.origin}>
            {[textIn(businessDeptListType[create_business_dept ?? '']), create_time && dateFormat(create_time)]
              .filter(Boolean)
              .join('  ')}
          </XText>
        </View>
        <ScrollView style={styles.body} bounces={false} overScrollMode="never">
          <NoticeBody notice={detail} />
        </ScrollView>
        <View style={styles.buttons}>
          <TamoButton type="ghost" style={styles.button} onPress={onClose}>
            稍后再读
          </TamoButton>
          <TamoButton type="primary" style={styles.button} onPress={openDetails}>
            公告详情
          </TamoButton>
        </View>
      </View>
      <Image source={pictures.noticeHead} resizeMode="stretch" style={styles.head} />
    </TamoModal>
  )
}

/**
 * The measures at the top depend on each other. The picture is 80 high and starts at the upper
 * edge, the card starts 36 lower, so the picture covers the card's first 44. The card's upper
 * padding of 48 then leaves 4 between picture and title. The picture comes after the card in the
 * tree, so that it is drawn over it.
 */
const styles = StyleSheet.create({
  window: {
    maxHeight: '96%',
    marginHorizontal: TOKEN.space_8,
    paddingHorizontal: 0,
    paddingVertical: 0,
    backgroundColor: 'transparent',
  },
  head: {position: 'absolute', top: 0, alignSelf: 'center', width: 248, height: 80},
  card: {
    gap: TOKEN.space_3,
    marginTop: 36,
    padding: TOKEN.space_4,
    paddingTop: 48,
    borderRadius: TOKEN.border_radius_l,
    backgroundColor: colors.white,
  },
  title: {color: TOKEN.grey_10, fontSize: 17, fontWeight: 'bold', textAlign: 'center'},
  facts: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: TOKEN.space_2},
  attachments: {flexDirection: 'row', alignItems: 'center', gap: 2},
  origin: {flexGrow: 1, textAlign: 'right'},
  body: {minHeight: 150, maxHeight: 240},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, paddingHorizontal: TOKEN.space_1},
})
