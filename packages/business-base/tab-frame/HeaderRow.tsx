/*
 * Draws the top line of a home tab: the picture that opens the drawer, the place the person works
 * in, and up to two icon buttons. Picture and place come from the session's `userInfos`, so the
 * row follows a store switch without being told. A press on the place goes straight to
 * `chooseStore`, which itself decides whether a switch may begin.
 */
import {DrawerActions, useNavigation} from '@react-navigation/native'
import {images} from '@tamo/common/assets'
import {IconFont} from '@tamo/common/assets/icons'
import {authModel} from '@tamo/core/session'
import {textIn} from '@tamo/core/utilities'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {semiBoldWeight} from '@tamo/theme/constants'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, type Ref, useState} from 'react'
import {Image, StyleSheet, Text, TouchableOpacity, View} from 'react-native'
import {chooseStore} from '../store-switch/switchStore'

/**
 * `color` is for text and icons alike and has to suit the ground that the caller puts behind the
 * row. The caller also owns `avatar` and can pass the same ref on to its content.
 */
type HeaderRowProps = {color: string; isSearch?: boolean; isCustom?: boolean; avatar: Ref<Image>}

export function HeaderRow({color, isSearch, isCustom, avatar}: HeaderRowProps) {
  const navigation = useNavigation()
  const {avatar_url, store_name, company_name} = authModel.use(state => state.userInfos)
  // Keeps the address that failed, not a mere flag. If "a" fails, the stock picture stands in
  // while `avatar_url` is "a"; once it becomes "b" the two differ and the new picture is tried
  // without a reset.
  const [broken, setBroken] = useState<string>()
  // Suppliers and drivers belong to no store.
  const place = textIn(store_name) || textIn(company_name)
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="我的"
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
      >
        <Image
          ref={avatar}
          source={avatar_url && avatar_url !== broken ? {uri: avatar_url} : images.newAvatar}
          resizeMethod="resize"
          style={styles.avatar}
          onError={() => setBroken(avatar_url)}
        />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={`切换门店 ${place}`}
        style={styles.store}
        onPress={chooseStore}
      >
        <Text numberOfLines={1} style={[styles.name, {color}]}>
          {place}
        </Text>
        <IconFont name="sanjiaoxiala" size={16} color={color} />
      </TouchableOpacity>
      {isCustom ? (
        <IconButton label="首页布局" onPress={() => navigation.navigate('customModule')}>
          <IconFont name="mokuai" size={18} color={color} />
        </IconButton>
      ) : null}
      {isSearch ? (
        <IconButton label="搜索应用" onPress={() => navigation.navigate('Search')}>
          <TamoIconfont name="sousuo" size={20} color={color} />
        </IconButton>
      ) : null}
    </View>
  )
}

/**
 * The children are only an icon, so `label` is all that a screen reader has to announce.
 */
const IconButton = ({label, onPress, children}: {label: string; onPress(): void; children: ReactNode}) => (
  <TouchableOpacity accessibilityRole="button" aria-label={label} style={styles.button} onPress={onPress}>
    {children}
  </TouchableOpacity>
)

/**
 * `store` takes the free width and so pushes the icon buttons to the end. `name` may shrink, which
 * keeps the arrow visible beside a long name.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_3,
    paddingVertical: TOKEN.space_2,
  },
  avatar: {
    width: normalize(36),
    height: normalize(36),
    borderRadius: normalize(18),
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: '#D3E4FF',
  },
  store: {flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 2},
  name: {flexShrink: 1, maxWidth: 230, fontSize: 17, fontWeight: semiBoldWeight},
  button: {width: 32, height: 32, alignItems: 'center', justifyContent: 'center'},
})
