export {TamoBadge} from './TamoBadge'
export {TamoBadgeCommon} from './TamoBadgeCommon'
