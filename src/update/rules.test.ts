/*
 * Pins down two decisions as tables of input and expected outcome: whether the native package has
 * to change, and what follows once the bundles are downloaded.
 */
import {expect, test} from 'vitest'
import {afterDownloads, packageUpdate} from './rules'

/**
 * The entry 3.1 also mutes 3.1.0. Version 2.9.0 is muted too, but lies below minVersion, which
 * weighs more and forces the update.
 */
const versions = {minVersion: '3.0.0', latestVersion: '3.2.0', silentVersions: ['2.9.0', '3.1']}
test.each([
  ['too old, muted or not', '2.9.0', {needUpdate: true, isForceUpdate: true}],
  ['muted', '3.1.0', {needUpdate: false, isForceUpdate: false}],
  ['outdated', '3.1.1', {needUpdate: true, isForceUpdate: false}],
  ['newest', '3.2.0', {needUpdate: false, isForceUpdate: false}],
])('native package: %s', (_, current, expected) => {
  expect(packageUpdate(current, versions)).toEqual(expected)
})

const [a, b, c] = ['remote-app-a', 'remote-app-b', 'remote-app-c']
const done = (name: string) => ({name, result: '下载成功'})
const current = {name: c, result: '已是最新版本'}
const broken = {name: b, result: '下载失败: 网络中断'}
/**
 * The third app has no entry: its download changes nothing at the start, but offers a restart by
 * hand.
 */
const config = {[a]: {publish: 'normal'}, [b]: {publish: 'force'}} as const

// By hand, a failure outweighs even the restart that a forced app needs. At the start it goes
// unmentioned, and the offer for the other app stands.
test.each([
  ['at the start, one that has to', 'noDialog', [done(a), done(b)], {act: 'restart'}],
  ['at the start, one that may', 'noDialog', [done(a), broken], {act: 'offer restart'}],
  ['at the start, without an entry', 'noDialog', [done(c)], {act: 'nothing'}],
  ['by hand, without an entry', 'dialog', [done(c)], {act: 'offer restart'}],
  ['by hand, one that has to', 'dialog', [done(b), current], {act: 'restart'}],
  ['by hand, a failure', 'dialog', [done(b), broken], {act: 'tell', text: 'remote-app-b下载失败: 网络中断'}],
  ['by hand, no news', 'dialog', [current], {act: 'tell', text: '已是最新版本'}],
])('after downloads %s', (_, mode, results, expected) => {
  expect(afterDownloads(results, config, mode)).toEqual(expected)
})
