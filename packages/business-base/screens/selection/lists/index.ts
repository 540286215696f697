export {SelectionScreen} from './SelectionScreen'
