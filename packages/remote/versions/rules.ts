import type {GrayCondition, GrayRule} from '../update-api'

export type GrayFacts = {userId?: unknown; orgIds?: unknown; storeId?: unknown}

const textOf = (fact: unknown) => (Array.isArray(fact) ? fact.join(',') : String(fact))

function holds({type = 'includes', value}: GrayCondition, fact: unknown) {
  // Nobody is signed in, or has no store.
  if (fact === undefined || fact === null) return false
  switch (type) {
    case 'includes':
      return Array.isArray(value) && [fact].flat().some(member => value.includes(member))
    case 'equals':
      return textOf(value) === textOf(fact)
    case 'regex':
      return new RegExp(String(value)).test(textOf(fact))
    default:
      return false
  }
}

/** One rule is enough; a rule without conditions is meant for everybody. */
export const matchesRules = (rules: GrayRule[], facts: GrayFacts) =>
  rules.some(({matches = {}}) =>
    Object.entries(matches).every(([fact, condition]) => holds(condition, facts[fact as keyof GrayFacts])),
  )

type Build = {branch: string; appVersion: string}

/** The version for somebody, among those that an application has by channel. */
export function chooseVersion(channels: Record<string, string>, {branch, appVersion}: Build, gray: boolean) {
  const plain = branch || 'prod'
  const own = gray && !plain.endsWith('-gray') ? `${plain}-gray` : plain
  return channels[`${own}-${appVersion}`] || channels[own] || channels[branch] || null
}

/** Unsigned scripts may come over a safe connection only, or from this machine. */
export const isSafeSource = (address: string, publicKey: string) =>
  Boolean(publicKey) || /^(https:|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/.test(address)
