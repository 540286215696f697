export {boardAuthorities} from './boardAuthorities'
export {hasRight} from './hasRight'
export type {HasAuthSpec} from './types'
export {useRights} from './useRights'

// Remote applications know it by this name.

export {hasRight as useHasAuth} from './hasRight'
