export {NotHereYet as Data} from '../not-here-yet'
