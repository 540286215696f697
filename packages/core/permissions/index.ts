export {boardAuthorities} from './boardAuthorities'
export {hasRight} from './hasRight'
export type {HasAuthSpec} from './types'
export {useRights} from './useRights'

// Only for remote applications.

export {hasRight as useHasAuth} from './hasRight'
