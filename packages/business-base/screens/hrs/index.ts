export {HrsStaging} from './HrsStaging'
