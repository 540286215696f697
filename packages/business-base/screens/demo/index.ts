export {Demo} from './Demo'
export {TestComponents} from './TestComponents'
