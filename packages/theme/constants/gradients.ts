/** Start and end colour. */
type Stops = readonly [string, string]

/**
 * `satisfies` checks that each entry is a pair, while `as const` keeps the names and colours
 * literal, so an unknown name fails to compile. Equal pairs are separate copies: `blue`,
 * `greenToBlue` and `paySuccess` all run from #68E0CF to #209CFF, and changing one leaves the
 * others.
 */
export const gradients = {
  orange: ['#FF9D45', '#FD644F'],
  blue: ['#68E0CF', '#209CFF'],
  purple: ['#F9A0FF', '#9A83FF'],
  green: ['#96E88E', '#04D9A2'],
  primary: ['#6A9EFD', '#0A66EF'],
  greenToBlue: ['#68E0CF', '#209CFF'],
  blueToGreen: ['#00C0FA', '#2779F4'],
  paySuccess: ['#68E0CF', '#209CFF'],
  payWait: ['#FD644F', '#F28E26'],
} as const satisfies Record<string, Stops>

/** By business system. */
export const gradientsSystem = {
  WMS: ['#2FACFF', '#2F8AFA'],
  DMS: ['#3AD09C', '#5AF9C3'],
  ERP: ['#3AD09C', '#5AF9C3'],
  KWINT: ['#4799FF', '#56BCFF'],
  SCM: ['#C081FF', '#EBA3FF'],
  OMS: ['#FEE166', '#FDBF38'],
  KMS: ['#FEE166', '#FDBF38'],
  EMS: ['#FEE166', '#FDBF38'],
  TMS: ['#56BCFF', '#479AFF'],
  SDS: ['#FEE166', '#FDBF38'],
  BMS: ['#C081FF', '#EBA3FF'],
  CRM: ['#FEE166', '#FDBF38'],
  HRS: ['#FEE166', '#FDBF38'],
} as const satisfies Record<string, Stops>
