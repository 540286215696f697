// What the browser knows as "react-native": react-native-web, and in front of it what that one lacks.
export * from 'react-native-web'
export {Animated} from './Animated.web'
export {BackHandler} from './BackHandler.web'
export {TurboModuleRegistry} from './TurboModuleRegistry.web'
