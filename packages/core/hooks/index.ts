export {useAfterInteractions} from './useAfterInteractions'
export {useBottom} from './useBottom'
export {useChanges} from './useChanges'
export {useCountdown} from './useCountdown'
export {useDebounce} from './useDebounce'
export {useDeviceInfo} from './useDeviceInfo'
export {useForceUpdate} from './useForceUpdate'
export {useKeyboardTop} from './useKeyboardTop'
export {useMutiPageAction} from './useMutiPageAction'
export {useOffscreenStyle} from './useOffscreenStyle'
export {useProRoute} from './useProRoute'
export type {Tab, TabsOptions} from './useTabs'
export {useTextOverflow} from './useTextOverflow'

// Only for remote applications.

export {useClose} from './useClose'
export {useScreenDimensions} from './useScreenDimensions'
export {useTabs} from './useTabs'
