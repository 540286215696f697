declare const __DEV__: boolean

declare module 'react-native-get-random-values'
declare module 'react-native-web'
declare module '*.css'

/** A file as text. */
declare module '*?raw' {
  const text: string
  export default text
}

// What remote applications find on the global object.
declare var authModel: import('@tamo/core/session').AuthModel | undefined
declare var roleAuth: typeof import('@tamo/core/session').roleAuth | undefined
declare var useMtArivaScale: typeof import('@tamo/business-base/network-scale').useMtArivaScale
declare var __TAMO_STORES__: Record<string, unknown>
declare var __TAMO_COMPONENT__: Record<string, unknown>
declare var __TAMO__: {event: typeof import('react-native').DeviceEventEmitter}
declare var PermissionManager: import('@tamo/business-base/permission-manager').PermissionManager
declare var remoteAppVersion: Record<string, string> | undefined
declare var IMCustomerService:
  | Pick<typeof import('@tamo/core/im'), 'getGrayByPhone' | 'createCustomerService'>
  | undefined
declare var TAMOErpApi: typeof import('@tamo/core/requests/endpoints').erpOrders | undefined
declare var __TAMO_FeishuCallbackManager__: import('@tamo/core/sign-in').FeishuCallbackManager | undefined
