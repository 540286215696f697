export {boardAuthorities} from './boardAuthorities'
export type {HasAuthSpec} from './types'
export {useHasAuth} from './useHasAuth'
