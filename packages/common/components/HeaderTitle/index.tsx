/*
 * Renders a title as one line of text, optionally followed by a hint icon in the same colour. Both
 * come in a fragment, so the parent's layout places them.
 */
import {coverWords} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {FeatureHintIcon} from '../FeatureHintIcon'
import {type HeaderTheme, themeName} from '../Header/themes'
import {XText} from '../XText'

type HeaderTitleProps = {
  title?: ReactNode
  theme?: HeaderTheme
  titleStyle?: StyleProp<TextStyle>
  /** Adds an icon that opens the page `tipUrl`, which explains the screen, under the title `tips`. */
  isTips?: boolean
  tips?: string | null
  tipUrl?: string | null
}

export function HeaderTitle({title, theme, titleStyle, isTips, tips, tipUrl}: HeaderTitleProps) {
  // An empty title takes the hint icon with it, whatever `isTips` says.
  if (!title) return null
  // Without a theme `themeName` gives 'dark-content', so the text is white.
  const color = themeName(theme) === 'dark-content' ? '#fff' : TOKEN.grey_10
  return (
    <>
      {coverWords(title, <XText size18 numberOfLines={1} style={[styles.title, {color}, titleStyle]} />)}
      {isTips && (
        <FeatureHintIcon showProps={{type: 'feature'}} url={tipUrl} title={tips ?? undefined} size={20} color={color} />
      )}
    </>
  )
}
HeaderTitle.displayName = 'HeaderTitle'

/**
 * In a row, a long title gives way so that the icon keeps its room.
 */
const styles = StyleSheet.create({title: {flexShrink: 1}})
