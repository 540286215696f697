import {settings} from '@tamo/core/settings'
import {createAxiosByinterceptors} from './client'

type Id = number | string

/** The role "robot" marks the room's bot. */
export type Room = {id?: Id; participants?: {userId?: Id; role?: string}[]}

export type ImOssCredentials = Record<'AccessKeyId' | 'AccessKeySecret' | 'SecurityToken' | 'Region' | 'Bucket', string>

const im = createAxiosByinterceptors()
const oa = () => createAxiosByinterceptors({baseURL: settings.oaUrl})
const assignment = () => createAxiosByinterceptors({baseURL: settings.imAssignmentUrl})

/** Asks for a chat with the customer service; `userId` is the person's phone number. */
export const createCustomerService = (userId: string) =>
  assignment().post<{id?: Id} | null>('/chat/create/custormer-service', {userId}, {params: {userId}})

/** The chat knows people by their phone numbers. */
export const createRoom = (userIds: string[], title: string, attributes: object) =>
  im.post<Room | null>('/audit/createGroupRoom', {userIds, title, attributes})

export const chatSend = (id: Id, msg: object) => im.post('/chat/send', {id, msg})

/** Credentials for the chat's bucket; they are asked for each file and never kept. */
export async function getSignature(): Promise<ImOssCredentials> {
  const {AccessKeyId, AccessKeySecret, SecurityToken, Region, Bucket} =
    await im.get<ImOssCredentials>('/common/getSignature')
  return {AccessKeyId, AccessKeySecret, SecurityToken, Region, Bucket}
}

export const getUserInfoByOA = (user_ids: Id[]) =>
  oa().post<{id?: Id; tel?: Id}[] | null>('/oa/qel.oa.user.find', {user_ids})
