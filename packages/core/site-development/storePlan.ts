import {fileLists, formatParams2Form, type Plan} from './plans'

export const followStateNameMapper: Record<string, string> = {FOLLOW: '跟进中', FINISH: '完成', CLOSE: '关闭'}

export const signTypeNameMapper: Record<string, string> = {COMPANY: '公司签约', CUSTOMER: '客户签约'}

export const storeattributes = [
  {label: '标准店', value: 'STANDARD'},
  {label: '综合店', value: 'COMPREHENSIVE'},
  {label: '旗舰店', value: 'FLAGSHIP'},
]

const shownFiles = [
  'pointStoreHead',
  'inRoom',
  'businessDistircitEnviroment',
  'storeBrandFront',
  'storeBrandLeft',
  'storeBrandRight',
]

/** A site point as its screens take it. */
export const formatRecord = (plan: Plan) => ({
  ...plan,
  competitors: (plan.competitors ?? []).map(formatParams2Form),
  competition: plan.competition ?? false,
  allow_look: plan.allow_look ?? false,
  store_attributes_name: storeattributes.find(({value}) => value === plan.store_attributes)?.label,
  ...fileLists(plan, shownFiles),
  follow_state_name: plan.follow_state ? followStateNameMapper[plan.follow_state as string] : '',
  sign_type_name: plan.sign_type ? signTypeNameMapper[plan.sign_type as string] : '',
})
