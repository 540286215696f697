/*
 * Builds the HRS tab as titled groups of entries that open either by route or by routeKey with
 * optional params. Each entry is made by entry and then gets its moduleName from group.
 */
import {images, type PictureReference} from '@tamo/common/assets'
import type {HrsTabEntry, RemoteTabGroup} from '../types'

type Row = Omit<HrsTabEntry, 'moduleName'>

/**
 * The right is always the action 查询 on the given path, which is not the label: 工资单 asks for APP薪资.
 */
const entry = (
  name: string,
  image: PictureReference,
  path: string,
  opens: Pick<Row, 'route' | 'routeKey' | 'params'>,
): Row => ({name, image, isHasAuth: [path, '查询'], ...opens})

/**
 * The title is written once and serves both as heading and as moduleName of each child.
 */
const group = (title: string, rows: Row[]) => ({title, children: rows.map(row => ({moduleName: title, ...row}))})

/**
 * Several entries share a routeKey and differ in params alone: 入职管理, 转正管理 and 离职管理 all open
 * pmEmployee, with type 3, 4 and 5. 排班 opens attendanceGroup like 考勤组, but adds type SCHEDULE.
 */
export const hrsTab: RemoteTabGroup<HrsTabEntry>[] = [
  group('考勤', [
    entry('打卡', images.clock, 'APP打卡', {route: 'ATTENDANCE'}),
    entry('排班', images.ateendance, 'APP排班', {routeKey: 'attendanceGroup', params: {type: 'SCHEDULE'}}),
    entry('考勤组', images.pm, 'APP考勤组', {routeKey: 'attendanceGroup'}),
    entry('考勤班次', images.classes, 'APP考勤班次', {routeKey: 'classes'}),
  ]),
  group('人事', [
    entry('花名册', images.roster, 'APP花名册', {routeKey: 'pm'}),
    entry('入职管理', images.entry, 'APP入职管理', {
      routeKey: 'pmEmployee',
      params: {type: 3, title: '入职管理', value: 'NOT_JOINED'},
    }),
    entry('转正管理', images.transfer, 'APP转正管理', {
      routeKey: 'pmEmployee',
      params: {type: 4, title: '转正管理', value: 'PROBATION'},
    }),
    entry('兼职管理', images.partTime, 'APP兼职管理', {routeKey: 'partTimeManage'}),
    entry('离职管理', images.leave, 'APP离职管理', {
      routeKey: 'pmEmployee',
      params: {type: 5, title: '离职管理', value: 'PENDING_LEAVE'},
    }),
    entry('合同管理', images.contract, 'APP合同管理', {routeKey: 'contract'}),
    entry('人事报表', images.report, 'APP人事报表', {routeKey: 'report'}),
  ]),
  group('薪资', [entry('工资单', images.hrsSalary, 'APP薪资', {routeKey: 'hrsSalary'})]),
]
