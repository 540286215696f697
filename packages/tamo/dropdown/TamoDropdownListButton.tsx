/*
 * Draws a label, a count and an arrow in one row. It holds no open state: `visible` comes from the
 * caller and decides the colours and which way the arrow points.
 */
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type DimensionValue, StyleSheet, Text, View} from 'react-native'
import {TamoBadgeCommon} from '../badge'
import {TamoIconfontNew} from '../iconfont'
import {useLocale} from '../theme'

export type TamoDropdownListButtonProps = {
  /**
   * The default text stands in for undefined only. TamoDropdownList passes undefined when no
   * option has the chosen value, so that text appears there instead of its placeholder.
   */
  children?: ReactNode
  /** The panel is open. */
  visible?: boolean
  textColor?: string
  activeTextColor?: string
  /**
   * Left out, it is the grey below; an empty string takes the theme's text3.
   */
  arrowColor?: string
  /** Counts `selectedValue` in a badge, from two on. */
  isMultiSelect?: boolean
  selectedValue?: readonly unknown[] | null
  width?: DimensionValue
  align?: keyof typeof packed
  /** Without effect. */
  setVisible?: unknown
}

const packed = {left: 'flex-start', center: 'center', right: 'flex-end'} as const

/** The look of a dropdown's trigger; it takes no presses itself. */
export function TamoDropdownListButton({
  children = '请选择',
  visible = false,
  textColor,
  activeTextColor,
  arrowColor = '#86909C',
  isMultiSelect = false,
  selectedValue,
  width,
  align = 'left',
}: TamoDropdownListButtonProps) {
  const {Theme} = useLocale({})
  // A missing or null list counts as 0. One value gets no badge, since the label can name it; [1,
  // 2] shows 2.
  const count = selectedValue?.length ?? 0
  const active = activeTextColor || Theme.primary6
  return (
    <View style={[styles.box, {width, justifyContent: packed[align]}]}>
      <Text numberOfLines={1} style={[styles.label, {color: visible ? active : textColor || Theme.text1}]}>
        {children}
      </Text>
      {isMultiSelect && count > 1 && (
        <TamoBadgeCommon count={count} max={100} color={Theme.primary6} style={styles.after} />
      )}
      <TamoIconfontNew
        aria-hidden
        name="sanjiaoxiala"
        size={16}
        color={visible ? active : arrowColor || Theme.text3}
        style={[styles.after, visible && styles.turned]}
      />
    </View>
  )
}

/**
 * Box and label may both shrink, so a long label is cut to one line and leaves the badge and the
 * arrow their room.
 */
const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  label: {flexShrink: 1, fontSize: normalize(14)},
  after: {marginLeft: normalize(2)},
  turned: {transform: [{rotate: '180deg'}]},
})
