export const systemEnum = {
  WMS: 'WMS',
  ERP: 'ERP',
  SCM: 'SCM',
  KMS: 'KMS',
  TMS: 'TMS',
  FSS: 'FSS',
  BMS: 'BMS',
  DMS: 'DMS',
  KWINT: 'KWINT',
  OMS: 'OMS',
  FSMS: 'FSMS',
  CRM: 'CRM',
  SDS: 'SDS',
  EMS: 'EMS',
  HRS: 'HRS',
  MEM: 'MEM',
} as const

/** Kind of merchant behind a user. */
export const merchantType = {USER: 0, SUPPLIER: 1, CLIENT: 2} as const

export const userDept = {
  STORE: '门店',
  SUPPLY_CENTER: '商品中心',
  STOCK_CENTER: '仓储中心',
  LOGISTICS_CENTER: '物流中心',
  FINANCE_CENTER: '财务中心',
  ADMIN_CENTER: '行政中心',
  EXPAND_DEPT: '拓展中心',
  INFORMATION_DEPT: '信息中心',
  OPERATE_CENTER: '运营中心',
  MARKET_CENTER: '市场中心',
  REGION: '大区',
  PROJECT_CENTER: '工程中心',
  BRAND_CENTER: '品牌中心',
} as const

/** The same names, looked up by the code that a record carries. */
export const businessDeptListType: Record<string, string | undefined> = userDept

export const newsEnum = {enterprise: 'enterprise', industry: 'industry'} as const
