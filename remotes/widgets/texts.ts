import {groupThousands} from '@tamo/core/numbers'
import {colors} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import type {Row} from './types'

export const shown = (value: Row[1]) => String(value).replace(/\d+/, groupThousands)

/** For lengths in a drawing: what is no number, or below zero, takes no room. */
export const sizeOf = ([, value]: Row) => Math.max(Number(value) || 0, 0)

export const texts = StyleSheet.create({
  label: {color: colors.textGrey, fontSize: 12, lineHeight: 18},
  name: {flex: 1, color: colors.black, fontSize: 14, lineHeight: 20},
  value: {color: colors.black, fontSize: 14, lineHeight: 20, fontWeight: '600'},
})
