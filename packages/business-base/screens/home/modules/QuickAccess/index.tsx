export {QuickAccess} from '../../../../quick-access'
