/*
 * Frames a step of the password recovery: background picture, back button, title, subtitle, the
 * fields passed as children and one main button. The fields and the button stand in the scrolling
 * form, so the focused field can be brought into sight when the keyboard takes room. What the
 * button does and whether it can be pressed is decided by the step, which keeps its own state.
 */
import {useNavigation} from '@react-navigation/native'
import {loginPictures} from '@tamo/common/assets/loginPictures'
import {references} from '@tamo/common/assets/references'
import {TitleHeader} from '@tamo/common/components/SearchFilterHeader/TitleHeader'
import {useKeyboardTop} from '@tamo/core/hooks'
import {authModel} from '@tamo/core/session'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useEffect} from 'react'
import {Image, StyleSheet, Text, TouchableOpacity, View} from 'react-native'
import {FormScroll} from './FormScroll'

/**
 * Resolved once as the module loads and shared by the pages built on this frame.
 */
const {bg} = references(loginPictures)

type RecoveryPageProps = {
  title: string
  subtitle: string
  /** A pale button takes taps unless it is disabled as well. */
  button: {title: string; pale: boolean; disabled?: boolean; onPress: () => void}
  children: ReactNode
}

/** The frame of both steps that lead from a forgotten password to a new one. */
export function RecoveryPage({title, subtitle, button, children}: RecoveryPageProps) {
  const navigation = useNavigation()
  const maxHeight = useKeyboardTop()

  // Both flags live in the shared sign-in store and can outlast the screen that raised them, so
  // they are lowered when a step opens. The empty dependency list limits this to the mount; a flag
  // raised later is left alone.
  useEffect(() => {
    authModel.setIsModalVisible(false)
    authModel.setIsLoading(false)
  }, [])

  // The focus check makes a second tap harmless while the page is closing: without it, goBack
  // could also remove the page below. The hitSlop widens the small icon's touch area by 12 on each
  // side.
  const back = (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="返回"
      hitSlop={12}
      onPress={() => navigation.isFocused() && navigation.goBack()}
    >
      <TamoIconfontNew name="zuojiantou" size={22} color={TOKEN.grey_10} />
    </TouchableOpacity>
  )
  // The picture comes first and is positioned absolutely, so header and form are drawn over it and
  // it takes no room from them. maxHeight shortens the page for the keyboard, and FormScroll
  // scrolls in the rest.
  return (
    <View style={[styles.page, {maxHeight}]}>
      <Image source={bg} resizeMode="cover" style={styles.picture} />
      <TitleHeader detailPage leftContent={back} />
      <FormScroll style={styles.content}>
        <TamoText semiBold accessibilityRole="header" style={styles.title}>
          {title}
        </TamoText>
        <TamoText font_size_3 grey_45 style={styles.subtitle}>
          {subtitle}
        </TamoText>
        <View style={styles.rows}>{children}</View>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.8}
          disabled={button.disabled}
          style={[styles.button, button.pale && styles.pale]}
          onPress={button.onPress}
        >
          <Text style={styles.buttonTitle}>{button.title}</Text>
        </TouchableOpacity>
      </FormScroll>
    </View>
  )
}

/**
 * The picture's height and the content's top padding both go through normalize and so scale alike,
 * which keeps the title at its place in the picture; change one with the other in view. `pale`
 * replaces only the background of `button`.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: normalize(300)},
  // The words begin below the street in the picture.
  content: {paddingHorizontal: TOKEN.space_6, paddingTop: normalize(112), paddingBottom: TOKEN.space_3},
  title: {fontSize: normalize(20)},
  subtitle: {marginTop: TOKEN.space_2, marginBottom: TOKEN.space_6},
  rows: {gap: TOKEN.space_4},
  button: {
    height: 48,
    marginTop: TOKEN.space_6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: TOKEN.primary_10,
  },
  pale: {backgroundColor: TOKEN.primary_3},
  buttonTitle: {color: '#fff', fontSize: TOKEN.font_size_6, fontWeight: 'bold'},
})
