export {NotHereYet as AppSearchScreen} from '../not-here-yet'
export {Staging} from './Staging'
