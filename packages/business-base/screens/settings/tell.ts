import {TamoAlert} from '@tamo/common/components/TamoAlert'

/** The settings pages' message dialog, closed by its one button. */
export const tell = (text: string) => TamoAlert('提示', text, undefined, undefined, '', '确定', true)
