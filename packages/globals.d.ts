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

/** What `StatusBar` calls on an iPhone. */
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else hears all that it is told.
declare module 'react-native/Libraries/Components/StatusBar/NativeStatusBarManagerIOS' {
  const manager: object
  export default manager
}

// What React Native's views take. It publishes no types for it.
// biome-ignore-start lint/suspicious/noReactNativeDeepImports: it offers no other way to convert what they are given.
declare module 'react-native/Libraries/*NativeComponent' {
  export const __INTERNAL_VIEW_CONFIG: {validAttributes: Record<string, unknown>}
}
declare module 'react-native/Libraries/NativeComponent/PlatformBaseViewConfig' {
  const config: {validAttributes: Record<string, unknown> & {style: Record<string, unknown>}}
  export default config
}
declare module 'react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry' {
  export function get(view: string): {validAttributes: Record<string, unknown>}
}
declare module 'react-native/Libraries/Text/TextNativeComponent' {
  export const NativeText: string
}
// biome-ignore-end lint/suspicious/noReactNativeDeepImports: as above.

// Pictures that lie beside the screens.
declare module '*.png' {
  const picture: import('react-native').ImageSourcePropType
  export default picture
}
declare module '*.jpg' {
  export {default} from '*.png'
}
declare module '*.jpeg' {
  export {default} from '*.png'
}
declare module '*.gif' {
  export {default} from '*.png'
}
declare module '*.webp' {
  export {default} from '*.png'
}

/** A drawing, which is a component. */
declare module '*.svg' {
  const Drawing: import('react').ComponentType<import('react-native-svg').SvgProps>
  export default Drawing
}

/** A file as text. */
declare module '*?raw' {
  const text: string
  export default text
}

// What remote applications find on the global object.
declare var authModel: import('@tamo/core/session').AuthModel
declare var roleAuth: typeof import('@tamo/core/session').roleAuth
declare var useMtArivaScale: typeof import('@tamo/business-base/network-scale').useMtArivaScale
declare var __TAMO_STORES__: Record<string, unknown>
declare var __TAMO_COMPONENT__: Record<string, unknown>
declare var __TAMO__: {event: typeof import('react-native').DeviceEventEmitter}
declare var PermissionManager: import('@tamo/business-base/permission-manager').PermissionManager
declare var remoteAppVersion: Record<string, string> | undefined
declare var IMCustomerService: Pick<typeof import('@tamo/core/im'), 'getGrayByPhone' | 'createCustomerService'>
declare var TAMOErpApi: typeof import('@tamo/core/requests/endpoints').erpOrders
declare var __TAMO_FeishuCallbackManager__: import('@tamo/core/sign-in').FeishuCallbackManager
