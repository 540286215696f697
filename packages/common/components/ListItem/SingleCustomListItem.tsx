/*
 * A full-width radio row whose content the caller draws from the row's data; a press passes no
 * value, so `onChange` has to know by itself which row it belongs to.
 */
import {coverWords} from '@tamo/tamo/text'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet} from 'react-native'

export type RowInfo<Row> = {item: Row; label: string; selected: boolean; index: number; first: boolean; last: boolean}

type SingleCustomListItemProps<Row> = RowInfo<Row> & {
  onChange?: () => void
  renderItem?: (row: RowInfo<Row>) => ReactNode
}

export const SingleCustomListItem = <Row,>({onChange, renderItem, ...row}: SingleCustomListItemProps<Row>) => (
  <Pressable role="radio" aria-checked={row.selected} style={styles.row} onPress={() => onChange?.()}>
    {coverWords(renderItem?.(row))}
  </Pressable>
)

const styles = StyleSheet.create({row: {width: '100%'}})
