import {$alert} from '@tamo/common/components/Alert'

/** The settings pages' message dialog, closed by its one button. */
export const tell = (text: string) => $alert('提示', text, undefined, undefined, undefined, '确定', false, false)
