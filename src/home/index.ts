export {DrawerNavigator, RightDrawerScreen} from './RightDrawerScreen'
