import {type GrayCondition, type GrayRule, isRecord, versionText} from '../update-api'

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

function applies(rule: GrayRule, facts: GrayFacts) {
  const matches = rule.matches ?? {}
  // What can't be read must not pass for a rule without conditions.
  if (![rule, matches, ...Object.values(matches)].every(isRecord)) throw new Error('not a rule')
  return Object.entries(matches).every(([fact, condition]) => holds(condition, facts[fact as keyof GrayFacts]))
}

/** One rule is enough; a rule without conditions is meant for everybody. */
export function matchesRules(rules: GrayRule[], facts: GrayFacts) {
  try {
    return rules.some(rule => applies(rule, facts))
  } catch (cause) {
    throw new Error('灰度规则有误', {cause})
  }
}

type Build = {branch: string; appVersion: string}

/** The version for somebody, among those that an application has by channel. */
export function chooseVersion(channels: Record<string, string | number>, {branch, appVersion}: Build, gray: boolean) {
  const plain = branch || 'prod'
  const own = gray && !plain.endsWith('-gray') ? `${plain}-gray` : plain
  if (!isRecord(channels)) throw new Error('版本配置有误')
  const named = [`${own}-${appVersion}`, own, branch].map(key => versionText(channels[key] ?? ''))
  const version = named.find(name => name !== '') ?? null
  if (version !== null && typeof version !== 'string') throw new Error('版本配置有误')
  return version
}

/** Unsigned scripts may come over a safe connection only, or from this machine. */
export const isSafeSource = (address: string, publicKey: string) =>
  Boolean(publicKey) || /^(https:|http:\/\/(localhost|127\.0\.0\.1)(:\d+)?\/)/.test(address)
