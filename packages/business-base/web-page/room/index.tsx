/*
 * Opens the member popup when a page calls `createRoom`, and keeps the document it sent so that
 * confirming can make the group from it.
 */
import type {PageContext, PageService} from '../types'
import {InviteMembersPopup} from './InviteMembersPopup'
import {type RoomDetail, useCreateRoom} from './useCreateRoom'

export function useRoomOperations(_: PageContext): PageService {
  const room = useCreateRoom()
  return {
    operations: {
      createRoom(data) {
        // The page may send anything; without an object nothing opens. No field is checked beyond
        // this, so whoever reads the detail must cope with missing ones.
        if (!data || typeof data !== 'object') return
        const detail: RoomDetail = data
        room.setDetail(detail)
        room.handleFormatCheckboxOptions(detail.appreove)
        room.setPageVisible(true)
      },
    },
    view: (
      <InviteMembersPopup
        visible={room.pageVisible}
        checkboxOption={room.checkboxOption}
        setCheckboxOption={room.setCheckboxOption}
        userTel={room.userTel}
        lookup={room.lookup}
        creating={room.creating}
        onClose={() => room.setPageVisible(false)}
        onConfirm={() => room.handleCreateRoom(room.detail)}
      />
    ),
  }
}
