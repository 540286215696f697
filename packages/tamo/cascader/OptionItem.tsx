/*
 * Draws one option of the current level as up to three press targets: the selector, the middle
 * with avatar and texts, and the arrow of a group. Selector and middle pass a choice to
 * `selection`, while the arrow, and often a group's middle, asks the parent through `onArrowPress`
 * to go a level down. What is selected is read from `selection` at render, so the row holds no
 * state.
 */
import {textIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Image, Pressable, StyleSheet, View} from 'react-native'
import {TamoIconfont} from '../iconfont'
import {coverStringAndNodeToNode, TamoText} from '../text'
import {useLocale} from '../theme'
import {LABEL_CLICK_ACTION} from './constants'
import {LoadingIcon} from './LoadingIcon'
import {type CascaderLoadData, type CascaderOption, opens} from './options'
import {Selector} from './Selectors'
import type {Selection} from './useCascaderSelection'

export type OptionLook<Option = object> = {
  /** "select": a press on a group's label selects it; otherwise it opens it. */
  labelClickAction?: 'drill' | 'select'
  /** In the place of label and subtitle. */
  renderOption?(option: NoInfer<Option> & CascaderOption, selected: boolean): ReactNode
}

type OptionItemProps = OptionLook & {
  option: CascaderOption
  /**
   * Drops the line below the row, as no other row follows.
   */
  last: boolean
  selection: Selection
  multiple: boolean
  disabled: boolean
  /**
   * Serves here as an argument of `opens`, to tell whether the option counts as a group; a press
   * goes out through `onArrowPress`.
   */
  loadData?: CascaderLoadData
  onArrowPress: (node: CascaderOption) => void
}

export function OptionItem({
  option,
  last,
  selection,
  multiple,
  disabled,
  labelClickAction,
  renderOption,
  loadData,
  onArrowPress,
}: OptionItemProps) {
  const {Theme} = useLocale({})
  const label = textIn(option.label)
  // Several choices show no subtitle, and without one the label may take two lines instead of one.
  const subtitle = multiple ? '' : textIn(option.subtitle)
  // Locks the selector and the middle and dims the row. The arrow looks at `disabled` and
  // `option.loading` instead, so a group that is itself disabled can still be opened to reach its
  // children.
  const locked = disabled || Boolean(option.disabled)
  const group = opens(option, loadData)
  // With `labelClickAction` unset a group's label opens it. An option that isn't a group goes to
  // `handleOptionPress` whatever the setting.
  const drills = group && labelClickAction !== LABEL_CLICK_ACTION.SELECT
  // With several choices an option that can't be selected keeps its box, which `Selector` then
  // locks; with a single choice it gets no radio. `hideSelector` removes either.
  const selector = !option.hideSelector && (multiple || selection.isSelectable(option))
  const labelStyle = [styles.label, {color: Theme.text1}]
  // The middle takes over the edge padding of a part that is absent: on the left without a
  // selector, on the right without an arrow. An option with neither gets both.
  return (
    <View style={[styles.row, !last && styles.lined, locked && styles.dim]}>
      {selector ? (
        <Selector
          node={option}
          selection={selection}
          multiple={multiple}
          disabled={locked}
          accessibilityLabel={label}
          style={styles.selector}
        />
      ) : null}
      <Pressable
        role="button"
        disabled={locked}
        onPress={() => (drills ? onArrowPress(option) : selection.handleOptionPress(option))}
        style={[styles.middle, !selector && styles.first, !group && styles.last]}
      >
        {!multiple && option.avatar ? <Avatar avatar={option.avatar} /> : null}
        <View style={styles.texts}>
          {renderOption ? (
            coverStringAndNodeToNode(renderOption(option, selection.isSelected(option)), labelStyle)
          ) : (
            <>
              <TamoText numberOfLines={subtitle ? 1 : 2} style={labelStyle}>
                {label}
              </TamoText>
              {subtitle ? (
                <TamoText numberOfLines={1} style={[styles.subtitle, {color: Theme.text3}]}>
                  {subtitle}
                </TamoText>
              ) : null}
            </>
          )}
        </View>
      </Pressable>
      {group ? (
        <Pressable
          role="button"
          accessibilityLabel={`展开${label}`}
          disabled={disabled || option.loading}
          onPress={() => onArrowPress(option)}
          style={styles.arrow}
        >
          {option.loading ? (
            <LoadingIcon color={Theme.text3} />
          ) : (
            <TamoIconfont name="youjiantou" size={18} color={Theme.text3} />
          )}
        </Pressable>
      ) : null}
    </View>
  )
}

/**
 * A string is taken as the address of an image, which fills the circle and is clipped by it; other
 * nodes are drawn centred in it.
 */
const Avatar = ({avatar}: {avatar: ReactNode}) => (
  <View style={styles.avatar}>
    {typeof avatar === 'string' ? (
      <Image source={{uri: avatar}} resizeMethod="resize" resizeMode="cover" style={StyleSheet.absoluteFill} />
    ) : (
      coverStringAndNodeToNode(avatar)
    )}
  </View>
)

// Whole pixels, or the list lays each row over the line of the one before.
export const optionHeight = Math.round(normalize(48))
/**
 * Also part of the arrow's minimum width, so that its right padding doesn't eat into the room for
 * the glyph.
 */
const edge = normalize(16)

// The row's padding belongs to its parts, so that all of it takes presses.
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: optionHeight, backgroundColor: '#fff'},
  lined: {borderBottomWidth: 0.5, borderBottomColor: '#E5E6EB'},
  dim: {opacity: 0.5},
  selector: {justifyContent: 'center', paddingLeft: edge, paddingRight: normalize(8)},
  middle: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: normalize(8)},
  first: {paddingLeft: edge},
  last: {paddingRight: edge},
  avatar: {
    width: normalize(36),
    height: normalize(36),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: normalize(18),
    backgroundColor: '#F0F0F0',
  },
  texts: {flex: 1},
  label: {fontSize: normalize(15), lineHeight: normalize(20), fontWeight: '400'},
  subtitle: {fontSize: normalize(12), lineHeight: normalize(16)},
  arrow: {minWidth: normalize(28) + edge, alignItems: 'flex-end', justifyContent: 'center', paddingRight: edge},
})
