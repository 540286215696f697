export {useRequestOptions} from './useRequestOptions'
