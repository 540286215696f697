/*
 * Draws the top row of a page, with left content or a back button, a centre and right content, and
 * stacks its children below in the same box. Strings and nodes both go through
 * `coverStringAndNodeToNode`; where that gives nothing for the left side, the back button appears.
 */
import {useNavigation} from '@react-navigation/native'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {normalize} from '@tamo/theme/constants'
import {useIsMeant} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useContext} from 'react'
import {type StyleProp, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {headerSearchStyles as styles} from './headerSearchStyles'

export type TitleHeaderProps = {
  title?: string | null
  /** In the place of the title. */
  centerContent?: ReactNode
  header_title_style?: StyleProp<ViewStyle>
  /** In the place of the back button. */
  leftContent?: ReactNode
  /**
   * Replaces going back altogether: a page that gives this has to navigate by itself.
   */
  onBack?: () => void
  rightContent?: ReactNode
  /** The page's own background shows through. */
  detailPage?: boolean
}

/** The header with its title row alone: for pages that shouldn't have to fetch search, tabs and filter. */
export function TitleHeader({
  title,
  centerContent,
  header_title_style,
  leftContent,
  onBack,
  rightContent,
  detailPage,
  children,
}: TitleHeaderProps & {children?: ReactNode}) {
  const navigation = useNavigation()
  // A press on the back button counts only if this accepts its event; otherwise neither `onBack`
  // nor `goBack` runs.
  const isMeant = useIsMeant()
  // Only `null` or `undefined` lets the title through. An empty string as `centerContent` stays
  // and leaves the centre without it.
  const center = centerContent ?? title
  // Read from the context because `useSafeAreaInsets` throws without a provider; here the padding
  // is just left out.
  const paddingTop = useContext(SafeAreaInsetsContext)?.top
  return (
    <View style={[!detailPage && styles.header, {paddingTop}]}>
      <View style={[styles.header_title, header_title_style]}>
        <View style={styles.header_title_leftContent}>
          {coverStringAndNodeToNode(leftContent) ?? (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="返回"
              hitSlop={12}
              onPress={event => isMeant(event) && (onBack ? onBack() : navigation.goBack())}
            >
              <TamoIconfontNew name="zuojiantou" size={normalize(18)} color={TOKEN.grey_10} />
            </TouchableOpacity>
          )}
        </View>
        <View style={styles.header_title_content}>
          {coverStringAndNodeToNode(center, {fontSize: TOKEN.font_size_8}, 1)}
        </View>
        <View style={styles.header_title_rightContent}>{coverStringAndNodeToNode(rightContent)}</View>
      </View>
      {children}
    </View>
  )
}
