type Id = number | string

export type GraySubject = {phone: string; userType: 'internal' | 'external'; orgId?: Id}

export type GrayConfiguration = {
  global: {enabled?: boolean; default_hit?: boolean}
  whitelist?: {values: string[]}
  user_type?: {allow_types: string[]}
  organization?: {
    default_org_behavior?: string
    configs: {org_id: Id; child_org_ids: Id[]; enabled?: boolean; gray_ratio?: number}[]
  }
}

/** Whether a phone number is among `ratio` percent of all; the same number always gets the same answer. */
export function isInGray(phone: string, ratio: number) {
  const digits = phone.replace(/\D/g, '')
  const hash = [...digits].reduce((sum, digit) => (31 * sum + digit.charCodeAt(0)) | 0, 0)
  return digits.length === 11 && Math.abs(hash) % 100 < ratio
}

/** The first rule that speaks decides. Fails on a malformed file. */
export function isUserInGrayRelease({phone, userType, orgId}: GraySubject, file: GrayConfiguration) {
  const {global, whitelist, user_type, organization} = file
  if (!global.enabled) return Boolean(global.default_hit)
  if (whitelist?.values.includes(phone)) return true
  if (user_type) return user_type.allow_types.includes(userType)
  if (!organization) return Boolean(global.default_hit)
  const entry = organization.configs.find(({org_id, child_org_ids}) =>
    [org_id, ...child_org_ids].some(id => id === orgId),
  )
  return entry?.enabled ? isInGray(phone, entry.gray_ratio ?? 0) : organization.default_org_behavior === 'accept'
}
