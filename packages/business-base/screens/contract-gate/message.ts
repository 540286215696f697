/*
 * Builds the gate's message from a fixed opening, the documents still to be signed, and the
 * instructions for signing.
 */
import type {ContractState} from '@tamo/core/requests/endpoints'

/**
 * Counts may be text: `'3'` is printed as 3. Zero, undefined and `'some'`, which becomes NaN, all
 * fail the comparison and leave the document out.
 */
const counted = (count: unknown, documents: string) => (Number(count) > 0 ? `${Number(count)}${documents}` : '')

export const messageOf = ({empower_count, declaration_count}: ContractState) =>
  [
    '加盟商朋友，您好，因公司合规要求，需要您完善相关信息，现需您配合签署',
    counted(empower_count, '份经营授权函、'),
    counted(declaration_count, '份无关联关系声明。'),
    '请通过当前手机号接收到的短信链接进行合同签署 或 通过微信小程序搜索“法大大电子合同”登录当前手机号进行合同签署，签署完成后，可继续使用OrvaneAPP。',
  ].join('')
