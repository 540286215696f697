/** Rows of the filters that stand as tags. */
export const tagSelectFields = {
  /** Values are days back from today. */
  timeRange: [
    {name: '全部', value: 0},
    {name: '近3天', value: 3},
    {name: '近7天', value: 7},
    {name: '近30天', value: 30},
  ],
  detailPickingStatus: [
    {name: '全部', value: ''},
    {name: '待拣货', value: 'INIT'},
    {name: '已拣货', value: 'PICKED'},
    {name: '缺货', value: 'SHORTAGE'},
  ],
  pickingStatus: [
    {name: '全部', value: ''},
    {name: '待拣货', value: 'INIT'},
    {name: '拣货中', value: 'PICKING'},
    {name: '已拣货', value: 'PICKED'},
  ],
  platoonStatus: [
    {name: '全部', value: ''},
    {name: '待排车', value: 'INIT'},
    {name: '已排车', value: 'ARRANGED'},
    {name: '已发车', value: 'DEPARTED'},
  ],
  verificationStatus: [
    {name: '全部', value: ''},
    {name: '待核验', value: 'INIT'},
    {name: '已核验', value: 'VERIFIED'},
    {name: '有差异', value: 'DIFFERENT'},
  ],
}

/** Rows of the choices that open as a dialog. */
export const modalSelectFields = {
  /** The units that the records of the goods keep, by their fields there. */
  inventoryUnit: [
    {name: '基本单位', value: 'basic_unit'},
    {name: '库存单位', value: 'stock_unit'},
    {name: '采购单位', value: 'purchase_unit'},
    {name: '配送单位', value: 'delivery_unit'},
    {name: '批发单位', value: 'wholesale_unit'},
  ],
}
