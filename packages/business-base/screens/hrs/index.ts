export {NotHereYet as HrsStaging} from '../not-here-yet'
export {hrsAuthList, setHrsList} from './rights'
