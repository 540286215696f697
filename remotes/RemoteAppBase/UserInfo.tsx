/*
 * Shows the signed-in person's picture, contact details and place in the company. The data come
 * from two records of authModel, userInfos and userInfo, and the page follows changes in both.
 * Text goes through textIn before it is shown or tested for being empty.
 */
import {PageWrapper} from '@tamo/common'
import {images} from '@tamo/common/assets'
import {authModel} from '@tamo/core/session'
import {textIn} from '@tamo/core/utilities'
import {emit} from '@tamo/phone/events'
import {TamoCell, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {Image, ScrollView, StyleSheet, View} from 'react-native'

const none = '暂无'

/** What the services know of the signed-in person. Only the store is theirs to change. */
export default function UserInfo() {
  // Read with use and a selector, so a store that is changed from the last row appears here
  // without leaving the page.
  const {name, tel, account, avatar_url, company_name, store_name} = authModel.use(state => state.userInfos)
  const {dept_name, user_type_desc} = authModel.use(state => state.userInfo)
  // Suppliers and drivers belong to no store.
  const store = textIn(store_name)
  // Holds the address that failed, not a flag, so a new avatar_url is tried afresh. A missing or
  // empty address goes straight to the built-in picture.
  const [broken, setBroken] = useState<string>()
  const picture = avatar_url && avatar_url !== broken ? {uri: avatar_url} : images.newAvatar

  // The store row is left out when the name is empty, and the row above it then drops its divider,
  // being the last in the card.
  return (
    <PageWrapper title="个人信息" theme="light-content">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <TamoCell
            title="头像"
            value={
              <Image
                accessibilityLabel="头像"
                source={picture}
                resizeMethod="resize"
                style={styles.picture}
                onError={() => setBroken(avatar_url)}
              />
            }
            isLink={false}
          />
          <TamoCell title="姓名" value={textIn(name)} isLink={false} />
          <TamoCell title="手机号" value={textIn(tel) || '未绑定'} isLink={false} />
          <TamoCell title="账号" value={textIn(account)} isLink={false} divider={false} />
        </View>
        <View style={styles.card}>
          <TamoCell title="公司" value={textIn(company_name)} isLink={false} />
          <TamoCell title="部门" value={textIn(dept_name) || none} isLink={false} />
          <TamoCell title="身份" value={textIn(user_type_desc) || none} isLink={false} divider={Boolean(store)} />
          {store ? <TamoCell title="门店" value={store} divider={false} onPress={() => emit('chooseStore')} /> : null}
        </View>
      </ScrollView>
    </PageWrapper>
  )
}

/**
 * A radius of 22 is half the side of 44, which makes the picture round.
 */
const styles = StyleSheet.create({
  page: {gap: TOKEN.space_3, padding: TOKEN.space_3},
  card: {overflow: 'hidden', borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  picture: {width: 44, height: 44, borderRadius: 22, backgroundColor: TOKEN.grey_05},
})
