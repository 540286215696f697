export {TamoNewPage} from '@tamo/common/widgets/TamoNewPage'
export {NotHereYet as DepartmentTreeSelect} from '../not-here-yet'
