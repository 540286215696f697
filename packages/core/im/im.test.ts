/*
 * Checks the gray release twice: first its rules alone, with one file per case, then
 * `getGrayByPhone` against a served file.
 */
import {BuildConfig} from '@tamo/core/settings'
import {expect, onTestFinished, test} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {getGrayByPhone, isUserInGrayRelease} from '.'
import type {GrayConfiguration} from './gray'

const phone = '13900000000'
/**
 * The subject's organization 5 matches through `child_org_ids`, not through `org_id`.
 */
const branch = (gray_ratio: number, enabled = true) => ({
  organization: {default_org_behavior: 'accept', configs: [{org_id: 1, child_org_ids: [5], enabled, gray_ratio}]},
})

// This number's hash leaves 49 after the division by 100, so a ratio of 50 lets it in and 49 does
// not. A disabled entry ignores its ratio and falls back to "accept".
test.each<[Partial<GrayConfiguration>, boolean]>([
  [{global: {default_hit: true}, ...branch(0)}, true],
  [{}, false],
  [{whitelist: {values: [phone]}, user_type: {allow_types: []}}, true],
  [{user_type: {allow_types: ['internal']}, ...branch(100)}, false],
  [branch(50), true],
  [branch(49), false],
  [branch(0, false), true],
])('the gray release %j lets in: %s', (file, answer) => {
  const subject = {phone, userType: 'external', orgId: 5} as const
  expect(isUserInGrayRelease(subject, {global: {enabled: true}, ...file})).toBe(answer)
})

test('in production the file decides for staff of other companies, and a broken one lets nobody in', async () => {
  // One file per request, in this order. The first three calls must be decided without a request,
  // or they would use up the files meant for the last two.
  const files = [{global: {default_hit: true}}, '<html>']
  const services = await servicesForTest({more: [() => ({body: files.shift()})]})
  const {ENV} = BuildConfig
  // Outside production the answer is true before anything is checked. The object is shared, hence
  // the restoring below.
  Object.assign(BuildConfig, {ENV: 'PROD'})
  onTestFinished(() => {
    Object.assign(BuildConfig, {ENV})
    return services.close()
  })
  const user = {user_type: 'USER', company_id: 4754, tel: phone} as const
  expect(await getGrayByPhone({...user, company_id: 1001, user_type: 'CLIENT'})).toBe(false)
  expect(await getGrayByPhone({...user, company_id: 1001})).toBe(true)
  expect(await getGrayByPhone({...user, tel: `+86${phone}`})).toBe(false)
  expect([await getGrayByPhone(user), await getGrayByPhone(user)]).toEqual([true, false])
})
