import {personal} from '@tamo/core/session'
import {setters} from '@tamo/core/stores'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'

const fields = {unreadCount: 0}

/** How many notices were unread when the person last left their list. */
export const useNoticeUnreadStore = personal(create(combine(fields, set => setters(fields, set))))
