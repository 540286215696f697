export * as businessDistrict from './businessDistrict'
export {clueRoute} from './clues'
export {mapLaunchParams} from './mapLaunch'
export * as storePlan from './storePlan'

// Only for remote applications.

export * as constants from './constants'
