import {ErpHttp} from '@tamo/core/requests'

/** Filters that a person has saved under a name; `acquiesce` marks the one that applies by itself. */
export type QueryTemplate = {id: number | string; name: string; acquiesce?: boolean}

const call =
  <Reply = unknown>(operation: string) =>
  (body: object) =>
    ErpHttp.post<Reply>(`/kms/qel.kms.querytemplate.${operation}`, body)

export const queryTemplateApi = {
  getFlagList: call<QueryTemplate[]>('find'),
  getFlagRead: call<Record<string, unknown>>('read'),
  saveFlag: call('save'),
  delFlag: call('delete'),
  updateFlag: call('update'),
}
