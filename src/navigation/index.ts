export {styleStatusBar} from './followScreens'
export {defaultScreenOptions, RootStack} from './RootStack'
