export {TabNotHereYet as HrsStaging} from '../not-here-yet'
