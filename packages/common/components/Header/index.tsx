/*
 * Draws the bar at the top of a page and keeps room in it for the status bar. The theme gives a
 * ground and a content colour; the ground goes to the container and the bar, the content colour to
 * the icons and to words in the three slots. `sizeUnder` turns the inset into padding and height,
 * and `HeaderBar` arranges the slots.
 */
import {whichPhone} from '@tamo/phone/device'
import {coverWords, TamoText} from '@tamo/tamo/text'
import {normalize} from '@tamo/theme/constants'
import {useIsMeant} from '@tamo/theme/floating'
import {type ReactNode, useContext} from 'react'
import {
  type ColorValue,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {initialWindowMetrics, SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {HeaderBar, type HeaderBarProps} from '../../blocks/HeaderBar'
import {FeatureHintIcon} from '../FeatureHintIcon'
import {XIcon, type XIconProps} from '../XIcon'
import {type HeaderTheme, themeColors} from './themes'

export {type HeaderTheme, themeColors, themeName} from './themes'

export type HeaderProps = Omit<HeaderBarProps, 'onLayout'> & {
  theme?: HeaderTheme
  /** In the place of the theme's background. */
  headerBgColor?: ColorValue
  centerComponent?: ReactNode
  /** Adds an icon that opens the page which explains the screen. */
  isTips?: boolean
  /**
   * Used, like `tipTitle`, only with `isTips`.
   */
  url?: string | null
  tipTitle?: string
  /**
   * Without it there is no back icon, and a `leftComponent` takes the icon's place.
   */
  onBack?: (event: GestureResponderEvent) => void
  iconConfig?: Partial<XIconProps>
  containerStyle?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
}

/** The bar at the top of a page, with the phone's status bar in it. */
export function Header({
  theme,
  headerBgColor,
  centerComponent,
  isTips = false,
  url = '',
  tipTitle = '功能说明',
  onBack,
  iconConfig,
  containerStyle,
  onLayout,
  leftComponent,
  ...bar
}: HeaderProps) {
  const {background, content} = themeColors(theme)
  // Changes the ground alone; icons and words keep the theme's content colour.
  const backgroundColor = headerBgColor || background
  const shown = (slot: ReactNode) => coverWords(slot, <TamoText style={{color: content}} />)
  const isMeant = useIsMeant()
  // A press that `isMeant` turns down never reaches `onBack`.
  const goBack = (event: GestureResponderEvent) => isMeant(event) && onBack?.(event)
  // `iconConfig` can change the size and colour, but not the name or the press, which come after
  // it.
  const back = onBack && <XIcon size={18} color={content} {...iconConfig} name="back" onPress={goBack} />
  // The context is null where no provider stands above, and then the inset counts as 0.
  const inset = useContext(SafeAreaInsetsContext)?.top ?? 0
  // The slots on the left and right come after `bar`, or its raw `rightComponent` would replace
  // the coloured one. The inset from the context counts only while `statusBar` is unknown or 0.
  return (
    <View
      style={[styles.container, sizeUnder(statusBar || inset), {backgroundColor}, containerStyle]}
      onLayout={onLayout}
    >
      <HeaderBar
        backgroundColor={backgroundColor}
        centerComponent={
          <View style={styles.center}>
            {shown(centerComponent)}
            {isTips && <FeatureHintIcon showProps={{type: 'feature'}} url={url} title={tipTitle} color={content} />}
          </View>
        }
        {...bar}
        leftComponent={shown(leftComponent || back)}
        rightComponent={shown(bar.rightComponent)}
      />
    </View>
  )
}

/** Not known where the scripts start before the window is there. */
const statusBar = initialWindowMetrics?.insets.top

/**
 * For a top of 30, iOS gets a padding of 38 and may grow beyond `normalize(44) + normalize(30)`.
 * Elsewhere the padding is `normalize(30)` and that sum is the fixed height.
 */
function sizeUnder(top: number): ViewStyle {
  const height = normalize(44) + normalize(top)
  return whichPhone() === 'ios' ? {paddingTop: top + 8, minHeight: height} : {paddingTop: normalize(top), height}
}

const styles = StyleSheet.create({
  container: {justifyContent: 'center'},
  center: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
