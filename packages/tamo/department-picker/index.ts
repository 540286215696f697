export {departments} from './departments'
export {buildDepartmentTree, type DepartmentRecord, getDepartmentListAllChildren} from './records'
export {TamoDepartmentPicker} from './TamoDepartmentPicker'
