/*
 * Keeps group chats in memory and answers in an envelope that has `message` where others have
 * `msg`. A room is created from phone numbers, and those numbers are also the user ids by which
 * later calls recognise a member. Sending and reading share one wrapper that finds the room and
 * checks membership before the handler runs.
 */
import type {Call, Reply} from './http'
import type {Identity} from './identity'
import {type Person, people} from './seed/people'

type Room = {
  id: string
  title: string
  participants: {userId: string; name: string; role: 'owner' | 'member' | 'robot'}[]
  messages: object[]
}

export const answer = (data: unknown): Reply => ({body: {code: 200, message: 'success', data}})
/**
 * The code travels in the body only; no HTTP status is set here.
 */
export const refusal = (code: number, message: string): Reply => ({body: {code, message, data: null}})

const listIn = (field: unknown): unknown[] => (Array.isArray(field) ? field : [])
const profiles = people.map(({profile}) => profile)
const robot = {userId: 'audit-robot', name: '审批助手', role: 'robot'} as const

/** The groups of the chat service, and the office service that knows their people's phone numbers. */
export function createChat({guarded}: Identity) {
  const rooms: Room[] = []

  // Turns a handler that wants a room into one that takes a call and a person.
  const forMembers =
    (reply: (room: Room, call: Call) => Reply) =>
    (call: Call, {profile}: Person) => {
      const room = rooms.find(({id}) => id === call.body.id)
      if (!room) return refusal(404, '群聊不存在')
      return room.participants.some(({userId}) => userId === profile.tel)
        ? reply(room, call)
        : refusal(403, '不是群成员')
    }

  return guarded({
    '/oa/qel.oa.user.find': ({body}) =>
      answer(profiles.filter(({id}) => listIn(body.user_ids).includes(id)).map(({id, name, tel}) => ({id, name, tel}))),

    '/im/audit/createGroupRoom'({body}) {
      const participants: Room['participants'] = []
      for (const userId of listIn(body.userIds)) {
        // The check for `tel` keeps a profile without a number from matching an empty id.
        const member = profiles.find(({tel}) => tel && tel === userId)
        if (!member) return refusal(400, `用户不存在：${userId}`)
        participants.push({userId: member.tel, name: member.name, role: participants.length ? 'member' : 'owner'})
      }
      // Counted before the robot joins, so it can't stand in for the second member.
      if (participants.length < 2) return refusal(400, '群成员至少两人')
      const id = `group-${rooms.length + 1}`
      rooms.push({id, title: String(body.title), participants: [...participants, robot], messages: []})
      return answer(rooms.at(-1))
    },

    '/im/chat/send': forMembers(({messages}, {body}) => {
      // The id comes last and so replaces one sent by the phone; the first message gets 1.
      messages.push({...(body.msg as object), id: messages.length + 1})
      return answer(messages.at(-1))
    }),

    '/im/chat/read': forMembers(answer),
  })
}
