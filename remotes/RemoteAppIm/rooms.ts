export type Room = {person: string; name: string; lastMessage: string; unreadCount: number}

const rooms: Room[] = []

export const roomsOf = (person: string) => rooms.filter(room => room.person === person)

export function receive(person: string, name: string, lastMessage: string) {
  const room = roomsOf(person).find(other => other.name === name)
  if (room) Object.assign(room, {lastMessage, unreadCount: room.unreadCount + 1})
  else rooms.push({person, name, lastMessage, unreadCount: 1})
}
