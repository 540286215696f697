import {RecyclingList, type RecyclingListHandle, type RecyclingListProps} from '@tamo/theme/recycling-list'
import {useLayoutEffect, useRef} from 'react'

/** Rows that start at the top again with each new search text. */
export function Rows<Row>({searchText, ...list}: RecyclingListProps<Row> & {searchText: string}) {
  const handle = useRef<RecyclingListHandle<Row>>(null)
  const shown = useRef(searchText)
  useLayoutEffect(() => {
    if (shown.current !== searchText) handle.current?.scrollToOffset({offset: 0, animated: false})
    shown.current = searchText
  }, [searchText])
  return <RecyclingList {...list} ref={handle} />
}
