declare const __DEV__: boolean

declare module 'react-native-get-random-values'
declare module 'react-native-web'
declare module '*.css'

/** React Native draws its `Modal` with it, and publishes no types for it. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else keeps a window's content while it is closed.
declare module 'react-native/Libraries/Modal/RCTModalHostViewNativeComponent' {
  const ModalHostView: import('react').ComponentType<import('react-native').ModalProps>
  export default ModalHostView
}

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
