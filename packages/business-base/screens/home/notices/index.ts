export {ApkReadyBar} from './ApkReadyBar'
export {AuthenticationDialog} from './AuthenticationDialog'
export {SmsTaskNotify} from './SmsTaskNotify'
export {useCustomerService} from './useCustomerService'
