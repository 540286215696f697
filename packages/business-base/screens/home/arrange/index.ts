export {NotHereYet as ComponentCenterScreen, NotHereYet as CustomModuleScreen} from '../../not-here-yet'
