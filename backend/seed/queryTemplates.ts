const names = {
  FLAG: [
    '本周待审核',
    '深圳直营店',
    '上月已完成',
    '华南大区所有加盟门店近三个月内金额超过一万元且尚未对账的单据',
    '今日新增',
  ],
  STORE: Array.from({length: 100}, (_, index) => `巡店路线 ${index + 1}`),
}

/** What each person has saved at first; the second of each type is the default. */
export const queryTemplates = Object.entries(names).flatMap(([type, ofType]) =>
  ofType.map((name, index) => ({type, name, acquiesce: index === 1})),
)
