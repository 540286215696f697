export {blueSetting} from './blueSetting'
export {useBlueHook} from './useBlueHook'
export {usePrintHook} from './usePrintHook'
