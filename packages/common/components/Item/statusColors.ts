/*
 * Finds the background and text colours of a status by name; only the table's own keys count, so
 * 'toString' gives undefined.
 */
import {colors} from '@tamo/theme/constants'

const statusColors = {
  blue: {chip: 'rgba(61, 102, 254, 0.1)', text: 'rgba(61, 102, 254, 1)'},
  red: {chip: 'rgba(245, 63, 63, 1)', text: colors.white as string},
  redRgb: {chip: '#FFECE8', text: '#F53F3F'},
  yellow: {chip: '#FEF7E7', text: '#FF7D01'},
  green: {chip: '#E8FFE9', text: '#00B42B'},
  gray: {chip: '#E5E6EA', text: '#86909C'},
}

/**
 * Follows the table: a new entry there is a new name here.
 */
export type StatusType = keyof typeof statusColors

/** A type that the palette lacks has no colours. */
export const colorsOf = (type: string) =>
  Object.hasOwn(statusColors, type) ? statusColors[type as StatusType] : undefined
