/*
 * Turns approval nodes into members with phone numbers, lets that list be edited, and makes a
 * group chat of the selected ones. `handleFormatCheckboxOptions` starts a round, `useLoad` answers
 * it, and edits are laid over the answer they were made on. Confirming makes the group, posts the
 * document into it and then opens the chat, in that order.
 */
import {chatSend, createRoom, getUserInfoByOA} from '@tamo/core/im'
import {useOpenRoute} from '@tamo/core/navigation'
import {Failure, useLoad, useSend} from '@tamo/core/requests'
import {authModel, signInNumber} from '@tamo/core/session'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {useSteps} from '@tamo/tamo/held'
import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {type ApprovalNode, type MemberOption, membersOf, withPhones} from './members'

/** An approval document as its page sends it. */
export type RoomDetail = {
  appreove?: ApprovalNode[]
  detailData?: {process_definition_name?: string}
  routerParams?: object
}

/**
 * A failed request is logged and gives undefined, so it ends in the same `Failure` as a reply that
 * is no list.
 */
async function lookUp({members}: {members: MemberOption[]}) {
  const users = await getUserInfoByOA(members.map(({id}) => id)).catch(error =>
    console.warn('no phone numbers of the members', error),
  )
  if (!Array.isArray(users)) throw new Failure('成员加载失败')
  return withPhones(members, users, authModel.state.userInfos.tel)
}

/** Makes the group and posts the document into it. Gives its id, unless somebody else has signed in meanwhile. */
async function groupFor({detailData, routerParams}: RoomDetail, phones: string[], userTel: string) {
  const signIn = signInNumber()
  const name = textIn(detailData?.process_definition_name)
  // The person who invites comes first; the set drops a second mention of them, and the filter
  // drops an empty number.
  const room = await createRoom([...new Set([userTel, ...phones])].filter(Boolean), name ? `${name}的群聊` : '群聊', {})
  if (!room?.id) throw new Error('the reply names no room')
  // The group exists by now, but the card would go out under the new session.
  if (signIn !== signInNumber()) return
  await chatSend(room.id, {
    senderId: recordsIn(room.participants).find(({role}) => role === 'robot')?.userId ?? userTel,
    type: 'custom',
    content: {type: 'auditCard', data: detailData, routeRarams: routerParams},
  })
  // Checked again, since the session can change while the card is being sent; without an id the
  // caller opens nothing.
  return signIn === signInNumber() ? room.id : undefined
}

/** The members of an approval, and the discussion group of those who are selected. */
export function useCreateRoom() {
  const openRoute = useOpenRoute()
  const userTel = authModel.use(state => state.userInfos.tel)
  const [pageVisible, setPageVisible] = useState(false)
  const [detail, setDetail] = useState<RoomDetail>()
  const [searchValue, setSearchValue] = useState('')

  // Each round is a load of its own, also for the same people: the list is empty until that very one has answered.
  const [asked, setAsked] = useState({round: 0, members: [] as MemberOption[]})
  const lookup = useLoad(lookUp, asked, {enabled: asked.round > 0})
  const found = lookup.data
  const [edit, setEdit] = useState<{of: typeof found; list: MemberOption[]}>()
  // An edit counts only while the answer it was made on is the current one, so a new round drops
  // it.
  const checkboxOption = edit && edit.of === found ? edit.list : (found ?? [])
  const [latest, setCheckboxOption] = useSteps(checkboxOption, list => setEdit({of: found, list}))

  const {send: handleCreateRoom, sending: creating} = useSend(async (document?: RoomDetail) => {
    if (!document) return
    // Read from `latest` and not from `checkboxOption`, so a change made just before the tap
    // counts without a render in between. Ticked members without a phone are left out: three
    // ticked, two of them without, gives one, which is too few.
    const phones = latest.current.flatMap(({value, tel}) => (value && tel ? [tel] : []))
    if (phones.length < 2) return showToast('请邀请人员~！', {kind: 'fail'})
    const id = await groupFor(document, phones, textIn(userTel)).catch(error =>
      console.warn('no discussion group', error),
    )
    if (!id) return
    setPageVisible(false)
    openRoute('RemoteAppIm.ChatScreen', {id})
  })

  return {
    handleFormatCheckboxOptions: (nodes?: ApprovalNode[]) =>
      setAsked(({round}) => ({round: round + 1, members: membersOf(nodes)})),
    handleCreateRoom,
    checkboxOption,
    setCheckboxOption,
    pageVisible,
    setPageVisible,
    detail,
    setDetail,
    searchValue,
    setSearchValue,
    userTel,
    lookup,
    creating,
  }
}
