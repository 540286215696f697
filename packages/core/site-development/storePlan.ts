import {entriesIn} from '@tamo/theme/entries'
import {fileLists, formatParams2Form, forScreens, type Plan} from './plans'

export {formatParams2Form}

/** Kinds of files, spelt as the service spells them. */
export const FileType = {
  IN_ROOM: 'inRoom',
  OUT_ROOM: 'outRoom',
  STORE_VIDEO: 'storeVideo',
  ID_CARD_FRONT: 'idCardFront',
  ID_CARD_CONTRARY: 'idCardContrary',
  STORE_HEADER: 'storeHeader',
  STORE_ROOM_PLAN: 'storeRoomPlan',
  BANK_CARD_FRONT: 'bankCardFront',
  BANK_CARD_CONTRARY: 'bankCardContrary',
  PROPERTY_OWNERSHIP_CERTIFICATE: 'propertiyOwnershipCertificate',
  LEASE_AGREEMENT: 'leaseAgreement',
  OTHER: 'other',
  BUSINESS_DISTRIT: 'businessDistrict',
  POINT_STORE_HEAD: 'pointStoreHead',
  BUSINESS_DISTRICT_ENVIROMENT: 'businessDistircitEnviroment',
  STORE_BRAND_FRONT: 'storeBrandFront',
  STORE_BRAND_LEFT: 'storeBrandLeft',
  STORE_BRAND_RIGHT: 'storeBrandRight',
} as const

export const Follow_State = {CLOSE: 'CLOSE', FINISH: 'FINISH', FOLLOW: 'FOLLOW'} as const

export const followStateNameMapper: Record<string, string> = {FOLLOW: '跟进中', FINISH: '完成', CLOSE: '关闭'}

export const Sign_Type = {COMPANY: 'COMPANY', CUSTOMER: 'CUSTOMER'} as const

export const signTypeNameMapper: Record<string, string> = {COMPANY: '公司签约', CUSTOMER: '客户签约'}

export const storeattributes = [
  {label: '标准店', value: 'STANDARD'},
  {label: '综合店', value: 'COMPREHENSIVE'},
  {label: '旗舰店', value: 'FLAGSHIP'},
]

const shownFiles = [
  FileType.POINT_STORE_HEAD,
  FileType.IN_ROOM,
  FileType.BUSINESS_DISTRICT_ENVIROMENT,
  FileType.STORE_BRAND_FRONT,
  FileType.STORE_BRAND_LEFT,
  FileType.STORE_BRAND_RIGHT,
]

/** A site point as its screens take it. */
export const formatRecord = <Own extends Plan>(plan: Own) =>
  forScreens(plan, {
    competitors: entriesIn(plan.competitors).map(formatParams2Form),
    competition: plan.competition ?? false,
    allow_look: plan.allow_look ?? false,
    store_attributes_name: storeattributes.find(({value}) => value === plan.store_attributes)?.label,
    ...fileLists(plan, shownFiles),
    follow_state_name: plan.follow_state ? followStateNameMapper[plan.follow_state as string] : '',
    sign_type_name: plan.sign_type ? signTypeNameMapper[plan.sign_type as string] : '',
  })
