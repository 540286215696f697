import {recordsIn, textIn} from '@tamo/core/utilities'

type Id = number | string

export type ApprovalNode = {node_type?: string; user_res_dtos?: {id: Id; name?: string; read?: unknown}[]}

export type MemberOption = {
  id: Id
  label: string
  read?: unknown
  /** Selected. */
  value: boolean
  nodeTypes: string[]
  tel?: string
}

/** Everybody once, in the order of the approval, without the steps that the system takes by itself. */
export function membersOf(nodes?: ApprovalNode[]) {
  const members = new Map<Id, MemberOption>()
  for (const node of recordsIn(nodes)) {
    const kind = textIn(node.node_type)
    for (const {id, name, read} of recordsIn(node.user_res_dtos)) {
      if (['', '0'].includes(textIn(id)) || name === '系统') continue
      const member = members.get(id) ?? {id, label: textIn(name), read, value: true, nodeTypes: []}
      if (!member.nodeTypes.includes(kind)) member.nodeTypes.push(kind)
      members.set(id, member)
    }
  }
  return [...members.values()]
}

export const isUser = ({tel}: Pick<MemberOption, 'tel'>, userTel?: string) => Boolean(tel) && tel === textIn(userTel)

/** Whoever only got a copy starts unselected, except the person who invites. */
export const withPhones = (members: MemberOption[], users: {id?: Id; tel?: Id}[], userTel?: string): MemberOption[] =>
  members.map(member => {
    // The approval and the list of users come from two services, which may write an id as a number or as a text.
    const tel = textIn(recordsIn(users).find(({id}) => textIn(id) === textIn(member.id))?.tel) || undefined
    return {...member, tel, value: isUser({tel}, userTel) || member.nodeTypes.some(kind => kind !== 'SEND')}
  })
