import {lookOf} from '@tamo/common/home-look'
import {useSystemStore} from '@tamo/core/stores'
import {whichPhone} from '@tamo/phone/device'
import {statusBar} from '@tamo/phone/status-bar'
import {TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, type RefObject, useEffect, useRef} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAliCloudPush} from '../push'
import {HeaderRow} from './HeaderRow'
import {OfflineNotice} from './OfflineNotice'

type PageWarpperProps = {
  /** False: a white header in the place of the theme's picture. */
  translucent?: boolean
  isSearch?: boolean
  /** Shows the button that opens the layout screen. */
  isCustom?: boolean
  children?: ReactNode | ((avatar: RefObject<Image | null>) => ReactNode)
}

/** The frame of a home tab: the theme's picture, the person and their store, and a notice without network. */
export function PageWarpper({translucent = true, isSearch, isCustom, children}: PageWarpperProps) {
  const {top} = useSafeAreaInsets()
  const {picture, ground, color} = lookOf(useSystemStore(state => state.themeName))
  const avatar = useRef<Image>(null)
  useAliCloudPush()
  useEffect(() => {
    // An iPhone's was set as the tab was chosen, before its content came.
    if (whichPhone() === 'android') statusBar.setStyle('dark-content')
    statusBar.setTransparent()
  }, [])

  return (
    <View style={styles.page}>
      {translucent && picture ? (
        <Image source={picture} resizeMode="stretch" style={[styles.picture, {backgroundColor: ground}]} />
      ) : null}
      <View style={[{paddingTop: top}, !translucent && styles.white]}>
        <HeaderRow
          color={translucent ? color : TOKEN.grey_10}
          isSearch={isSearch}
          isCustom={isCustom}
          avatar={avatar}
        />
      </View>
      <OfflineNotice />
      <View style={styles.content}>{typeof children === 'function' ? children(avatar) : children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: TOKEN.bg},
  picture: {
    position: 'absolute',
    width: '100%',
    height: 200,
    borderBottomLeftRadius: TOKEN.space_4,
    borderBottomRightRadius: TOKEN.space_4,
  },
  white: {backgroundColor: '#fff'},
  content: {flex: 1, marginTop: TOKEN.space_2},
})
