export {
  NotHereYet as DepartmentTreeSelect,
  NotHereYet as FilterTempate,
  NotHereYet as OrganizationSelect,
  NotHereYet as PageSelector,
} from '../not-here-yet'
