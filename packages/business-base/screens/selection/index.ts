export {TamoNewPage} from '@tamo/common/widgets/TamoNewPage'
export {NotHereYet as PageSelector} from '../not-here-yet'
