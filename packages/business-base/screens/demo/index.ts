export {NotHereYet as TestComponents} from '../not-here-yet'
export {Demo} from './Demo'
