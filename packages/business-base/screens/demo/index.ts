export {NotHereYet as Demo, NotHereYet as TestComponents} from '../not-here-yet'
