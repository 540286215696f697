/*
 * Gives a person's rooms as a promise; they are the live objects that `addMessage` and `markRead`
 * change in place.
 */
import {roomsOf} from './rooms'

export const queryRoomsV2 = async (tel: string) => roomsOf(tel)
