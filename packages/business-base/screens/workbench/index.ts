export {ApplicationManage} from './ApplicationManage'
export {AppSearchScreen} from './AppSearchScreen'
export {Staging} from './Staging'
