/** What a control of choices is tried with. */
export const entryLists = {
  三个: ['待审核', '待收货', '已完成'],
  两个: ['直营门店', '加盟合作门店'],
  很长: ['全部', '等待区域经理与总部采购共同审核的生鲜类紧急订货单', '已完成'],
  一百个: Array.from({length: 100}, (_, index) => `${index + 1} 号店`),
  没有: [],
}

export type EntryList = keyof typeof entryLists
