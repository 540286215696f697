import {BuildConfig} from '@tamo/core/settings'

export const {BASE_URL, ENV, isMock: isMockMode} = BuildConfig

export const TOKEN_KEY = '_tamo_token'
export const LOGIN_INFO_KEY = 'loginInfo'
export const USER_INFO_KEY = '_tamo_userInfo'
export const USER_ACCOUNT = '_tamo_userAccount'
export const USER_PASSWORD = '_tamo_userPassword'
export const USER_LICENSE = '_tamo_userLicense'
export const USER_IS_REMEMBER_PASSWORD = '_tamo_userRememberPasswordFlag'
export const VOICE_STATE_KEY = '_tamo_voicestate'
export const FONT_STATE_KEY = '_tamo_fontstate'
export const PACKAGE_VERSION_KEY = '_tamo_packageVersion'
/** The switch of stores whose outcome is open. */
export const STORE_SWITCH_KEY = '_tamo_storeSwitch'
/** Whether the push service may still take the phone for somebody else's. */
export const PUSH_BINDING_KEY = '_tamo_pushBinding'
/** Credentials for object storage, in the protected store. */
export const STORAGE_CREDENTIALS_KEY = 'SMS_OSS_TOKEN'
/** Stands from the first application of a start until the app has survived it. */
export const START_KEY = '_tamo_start'
/** When an update last restarted the app without being asked for. */
export const QUIET_RESTART_KEY = '_tamo_quietRestart'
export const URL_SCHEME_PARAMS = 'URL_SCHEME_PARAMS'

// Only for remote applications.

export const USER_AUTH_INFO_KEY = '_tamo_userAuthInfo'
export const USER_ID = '_tamo_userId'
export const USER_IS_FIRST_LOGIN_FLAG = '_tamo_userIsFirstLoginFlag'
export const STORE_ID = '_tamo_store_id'
export const STORE_REPLENISHMENT_TEMPLIST = '_tamo_storeReplenishmentTempList'
export const PURCHASE_ORDER_TEMP = '_tamo_purchaseOrderTemp'
export const PURCHASE_ORDER_DETAIL = '_tamo_purchaseOrderDetail'
export const PURCHASE_ORDER_PRODUCT_DETAIL = '_tamo_purchaseOrderProductDetail'
export const PURCHASE_RECEIPT_TEMP = '_tamo_purchaseReceiptTemp'
export const PURCHASE_RECEIPT_DETAIL = '_tamo_purchaseReceiptDetail'
export const PURCHASE_RETURN_TEMP = '_tamo_purchaseReturnTemp'
export const PURCHASE_RETURN_DETAIL = '_tamo_purchaseReturnDetail'
