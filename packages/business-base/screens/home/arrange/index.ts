export {ComponentCenterScreen} from './ComponentCenterScreen'
export {CustomModuleScreen} from './CustomModuleScreen'
