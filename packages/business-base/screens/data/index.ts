export {TabNotHereYet as Data} from '../not-here-yet'
