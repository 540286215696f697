export {TamoNewPage} from '@tamo/common/widgets/TamoNewPage'
