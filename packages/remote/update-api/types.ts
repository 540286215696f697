/*
 * Describes the store files for versions, gray rules and both kinds of update; the shapes are only
 * cast onto parsed text.
 */
import type {PhoneKind} from '@tamo/phone/device'

/** By application, then by channel: "prod", "prod-3.2.0", "prod-gray" or "prod-gray-3.2.0". */
export type RemoteVersionTable = Record<string, Record<string, string | number> | undefined>

/**
 * Without a type the condition works as 'includes', which needs a list as its value.
 */
export type GrayCondition = {type?: string; value: unknown}
export type GrayRule = {matches?: Record<string, GrayCondition>}
export type GrayRuleTable = Record<string, {rules?: GrayRule[]} | undefined>

export type ApkUpdate = {
  updateUrl: string
  latestVersion: string
  minVersion: string
  silentVersions: string[]
  publish?: 'normal' | 'silent'
  skipBundleUpdate?: boolean
  /** Review accounts: no update of any kind. */
  silentUserIds: Array<number | string>
  checkAfterLogin?: boolean
  auditVersions?: string[]
}
export type ApkUpdateConfig = Partial<Record<PhoneKind, ApkUpdate>>

export type BundleUpdateConfig = Record<string, {publish: 'force' | 'normal'} | undefined>

/**
 * Each key is also the file's name in the address: version is fetched as version.json.
 */
export type StoreFiles = {version: RemoteVersionTable; grayRules: GrayRuleTable}
