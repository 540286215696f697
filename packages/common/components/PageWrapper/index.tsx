/*
 * Frames a page with a header, a body and a spacer for the keyboard. Its main work is choosing
 * colours: it finds out whether the header's ground is nearly white and, if so, switches header,
 * title, arrow and right-hand slot to the theme with dark letters. The back arrow goes through
 * `useBackPress`, which filters presses before it calls `onBack` or the navigator.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {coverWords} from '@tamo/tamo/text'
import type {ReactNode} from 'react'
import {type GestureResponderEvent, type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'
import {Header, type HeaderProps, type HeaderTheme, themeColors, themeName} from '../Header'
import {HeaderTitle} from '../HeaderTitle'
import {KeyboardSpacer} from '../KeyboardSpacer'
import {XIcon} from '../XIcon'
import {shownItems, XPopover, type XPopoverProps} from '../XPopover'
import {BodyPicture} from './BodyPicture'
import {isWhite} from './isWhite'
import {useBackPress} from './useBackPress'

export type PageWrapperProps = {
  title?: ReactNode
  theme?: HeaderTheme
  titleStyle?: StyleProp<TextStyle>
  /**
   * Its theme and background take part in the choice of colours, but the theme and the three
   * header slots set below override what it holds.
   */
  headerProps?: Partial<HeaderProps>
  /** In the place of going back in the navigator. */
  onBack?: (event: GestureResponderEvent) => void
  /** Under the "dark-content" theme. */
  backIconColor?: string
  /** In the place of the more menu. */
  customRightIcon?: ReactNode
  /** The more menu. */
  fields?: XPopoverProps['field']
  fieldsProps?: Partial<XPopoverProps>
  /** Draws the app's blue behind the top of the page. */
  bodyImg?: boolean
  /**
   * True leaves out the spacer, for pages that deal with the keyboard themselves.
   */
  disabeldKeybordSpacer?: boolean
  children?: ReactNode
}

type RightSlotProps = {
  custom: ReactNode
  menu?: XPopoverProps['field']
  menuProps?: Partial<XPopoverProps>
  color: string
}

/**
 * Custom content wins over the menu. With neither, or with a menu that has no item to show, the
 * slot stays empty.
 */
function RightSlot({custom, menu, menuProps, color}: RightSlotProps) {
  if (!custom) {
    const more = <IconFont name="more" size={30} color={color} style={styles.more} />
    // `menuProps` may change the label, but not the items or the button, which come after it.
    return shownItems(menu).length ? (
      <XPopover accessibilityLabel="更多" {...menuProps} field={menu} btn={more} />
    ) : null
  }
  // The text element carries the header's colour, so that bare words such as "保存" can be read on
  // its ground.
  return coverWords(custom, <Text numberOfLines={1} style={[styles.rightText, {color}]} />)
}

/** The frame of a page: header with back icon and menu, body, and room for the keyboard. */
export function PageWrapper({
  title,
  theme,
  titleStyle,
  headerProps,
  onBack,
  backIconColor,
  customRightIcon,
  fields,
  fieldsProps,
  bodyImg = false,
  disabeldKeybordSpacer = false,
  children,
}: PageWrapperProps) {
  const goBack = useBackPress(onBack)
  // A theme in `headerProps` goes before the page's own, but for the bar alone: the contents
  // follow `theme` unless the ground is white.
  const barTheme = headerProps?.theme ?? theme
  // An empty background falls back to that of the theme. "#FFF" counts as white; "rgba(255, 255,
  // 255, 0)" doesn't, as its alpha of 0 is below the limit of 224.
  const onWhite = isWhite(headerProps?.headerBgColor || themeColors(barTheme).background)
  const contentTheme = onWhite ? 'light-content' : theme
  const {content} = themeColors(contentTheme)

  // The picture comes first so that header and body are drawn over it. `backIconColor` is checked
  // against the page's own theme, not the switched one, so it also holds on a white header.
  return (
    <View style={styles.page}>
      {bodyImg && <BodyPicture />}
      <Header
        {...headerProps}
        theme={onWhite ? 'light-content' : barTheme}
        centerComponent={<HeaderTitle theme={contentTheme} titleStyle={titleStyle} title={title} />}
        leftComponent={
          <XIcon
            name="back"
            color={(themeName(theme) === 'dark-content' && backIconColor) || content}
            onPress={goBack}
          />
        }
        rightComponent={<RightSlot custom={customRightIcon} menu={fields} menuProps={fieldsProps} color={content} />}
      />
      <View style={styles.body}>{children}</View>
      {!disabeldKeybordSpacer && <KeyboardSpacer />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  rightText: {paddingHorizontal: 10, fontSize: 14, textAlign: 'center'},
  more: {marginRight: 12},
  body: {flex: 1},
})
