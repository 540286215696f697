/*
 * Shows a selection in which one tap is the whole answer. useRows brings the rows, ListPage lays
 * them out, and the pressed row goes through tapped to leave.
 */
import type {SelectRouteParams} from '@tamo/core/selection'
import {Pressable} from 'react-native'
import {ListPage, rowStyles} from './ListPage'
import type {Leave, Tapped} from './types'
import {useRows} from './useRows'

type TapListProps = {selection: Tapped; params: SelectRouteParams; leave: Leave}

/** A tap on a row hands it back at once. */
export function TapList({selection, params, leave}: TapListProps) {
  const {Row, isPicked, tapped} = selection
  const list = useRows(selection, params)
  return (
    <ListPage
      selection={selection}
      list={list}
      row={row => {
        // isPicked is optional; without it no row is marked. The mark doesn't change what a tap
        // does.
        const picked = Boolean(isPicked?.(row))
        return (
          <Pressable
            role="button"
            aria-selected={picked}
            style={({pressed}) => [rowStyles.row, pressed && rowStyles.pressed]}
            onPress={() => leave(() => tapped(row))}
          >
            <Row row={row} checked={picked} />
          </Pressable>
        )
      }}
    />
  )
}
