/**
 * Gathers route names as string constants, one object per area, where `as const` keeps the literal
 * types and makes the members read-only for the compiler.
 */
export const AttendanceRoute = {HRS_H5_PAGE: 'HRS_H5_PAGE'} as const

export const BusinessDistrictRoute = {
  List: 'BusinessDistrictList',
  ADD: 'BusinessDistrictAdd',
  DETAIL: 'BusinessDistrictDetail',
  MAP_POLYGON: 'mapPolygon',
  OTHER_INFO: 'BusinessDistrictOtherInfo',
  AddFollow: 'BusinessDistrictAddFollow',
  SelectCompetitor: 'BusinessSelectCompetitor',
} as const

export const PointApplyRoute = {MapView: 'MapView'} as const

/**
 * The same key can stand for different strings: `AddFollow` is AddFollow here but
 * BusinessDistrictAddFollow above. Take the value through the object, as it can't be told from the
 * key.
 */
export const PointPlanRoute = {
  List: 'PointPlanList',
  DETAIL: 'PointPlanDetail',
  EDIT: 'PointPlanEdit',
  ADD: 'PointPlanAdd',
  AddFollow: 'AddFollow',
  AddPassEnger: 'AddPassEnger',
  AuditLog: 'AuditLog',
  BUSINESS_DISTRICT_SELECT: 'PointPlanBusinessDistrictSelect',
  OTHER_INFO: 'PointPlanOtherInfo',
  OTHER_LandLORD: 'LandlordLog',
  POINT_FOLLOW_TABLE: 'PointFollowTable',
  POINT_FOLLOW_DAILY_REPORT: 'PointFollowDailyReport',
  ORG_GROUP: 'ORG_GROUP',
  FOLLOW_DETAIL: 'POINT_FOLLOW_DETAIL',
  EXPLORATION_CLOCK: 'PointExplorationClock',
  COLLABRATIVE_BRAND_SELECT: 'PointPlanCollaborativeBrandSelect',
} as const
