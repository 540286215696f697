import type {Service} from './http'
import type {Identity} from './identity'

/** Gives each phone number one chat with the customer service. The chat services have an envelope of their own. */
export const createCustomerService = ({guarded}: Identity): Service =>
  guarded({
    '/im-assignment/chat/create/custormer-service': ({body}) => ({
      body: body.userId
        ? {code: 200, message: 'success', data: {id: `service-${body.userId}`}}
        : {code: 400, message: '缺少手机号', data: null},
    }),
  })
