export {styleStatusBar} from './followScreens'
export {RootStack} from './RootStack'
export {defaultScreenOptions} from './ScreenStack'
