import {confirm} from '@tamo/common/components/confirm'

/** The settings pages' message dialog, closed by its one button. */
export const tell = (text: string) =>
  void confirm({look: 'business', title: '提示', text, confirmText: '确定', hideCancel: true})
