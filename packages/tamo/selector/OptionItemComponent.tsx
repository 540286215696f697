/*
 * Draws one tile of a selector's grid. The tile keeps no choice: `chosen` and `disabled` come from
 * the grid, and a press goes back through `onPress`. The two flags are first reduced to one state,
 * which then picks both the themed look and the caller's override.
 */
import {TOKEN} from '@tamo/theme/foundation'
import {type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle} from 'react-native'
import {TamoText} from '../text'
import {type ThemeRecord, useLocale} from '../theme'
import type {SelectorOption} from './options'

export type TileStyles = {
  optionStyle?: StyleProp<ViewStyle>
  selectedStyle?: StyleProp<ViewStyle>
  disabledStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

type TileProps = TileStyles & {
  option: SelectorOption
  role: 'radio' | 'checkbox'
  chosen: boolean
  disabled: boolean
  onPress: () => void
}

/**
 * Shared with the grid, whose cells take the same height. It has to stand above `styles`, which
 * reads it as the module loads.
 */
export const tileHeight = 70

export function OptionItemComponent({
  option: {label},
  role,
  chosen,
  disabled,
  onPress,
  optionStyle,
  selectedStyle,
  disabledStyle,
  textStyle,
}: TileProps) {
  const {STYLES: looks} = useLocale({styleCreator})
  // Disabled wins: a chosen tile that is disabled looks grey, though `aria-checked` still says
  // true.
  const state = disabled ? 'disabled' : chosen ? 'chosen' : 'plain'
  // A plain tile has no override of its own, as `optionStyle` already applies in every state.
  const override = {disabled: disabledStyle, chosen: selectedStyle, plain: undefined}[state]
  // Six characters stay at 12, with a line height of 16.8; seven drop to 10, with 14. A label that
  // is an element counts as short.
  const fontSize = typeof label === 'string' && label.length > 6 ? 10 : 12
  // Later styles win. The look's colours and borders replace those of `optionStyle`, and only the
  // override can change them again; `textStyle` can set the font size but not the colour.
  return (
    <TouchableOpacity
      accessibilityRole={role}
      aria-checked={chosen}
      disabled={disabled}
      activeOpacity={0.7}
      onPress={onPress}
      style={[styles.tile, optionStyle, looks[state].tile, override]}
    >
      <TamoText
        numberOfLines={2}
        style={[styles.label, {fontSize, lineHeight: fontSize * 1.4}, textStyle, looks[state].label]}
      >
        {label}
      </TamoText>
    </TouchableOpacity>
  )
}

const styleCreator = (theme: ThemeRecord): Record<string, {tile: ViewStyle; label: TextStyle}> => ({
  disabled: {
    tile: {backgroundColor: TOKEN.grey_05, borderWidth: 1, borderColor: TOKEN.grey_05},
    label: {color: TOKEN.grey_25},
  },
  chosen: {
    tile: {
      backgroundColor: theme.primary1,
      borderWidth: 1,
      borderColor: theme.primary4,
      ...shadow(theme.primary6, 2, 0.1, 4),
      elevation: 2,
    },
    label: {color: theme.primary6, fontWeight: '600'},
  },
  plain: {
    tile: {
      backgroundColor: '#FFFFFF',
      borderWidth: 0.5,
      borderColor: TOKEN.grey_05,
      ...shadow('#000000', 1, 0.01, 0.5),
    },
    label: {color: theme.text2},
  },
})

/**
 * Android draws its shadow from `elevation`, which is why the chosen look sets that as well.
 */
const shadow = (shadowColor: string, height: number, shadowOpacity: number, shadowRadius: number) => ({
  shadowColor,
  shadowOffset: {width: 0, height},
  shadowOpacity,
  shadowRadius,
})

const styles = StyleSheet.create({
  tile: {
    width: '100%',
    height: tileHeight,
    alignItems: 'center',
    justifyContent: 'center',
    padding: TOKEN.space_2,
    borderRadius: TOKEN.border_radius_s,
  },
  label: {flexShrink: 1, maxWidth: '100%', textAlign: 'center'},
})
