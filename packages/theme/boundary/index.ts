export {Boundary} from './Boundary'
export {FailurePage} from './FailurePage'
