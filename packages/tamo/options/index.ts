export {type OptionsLoad, OptionsState} from './OptionsState'
export {useRequestOptions} from './useRequestOptions'
