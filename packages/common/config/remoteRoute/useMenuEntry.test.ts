/*
 * Renders the hook for a table of routes and compares the name it finds. Nothing here fills the
 * store, so names that aren't handed over come from the built-in menus.
 */
import {renderHook} from '@testing-library/react'
import {expect, test} from 'vitest'
import {useMenuEntry} from './useMenuEntry'

/**
 * Two tiles share this `routeKey`; with these `params` the name is 排班, with empty ones 考勤组.
 */
const schedule = {routeKey: 'attendanceGroup', params: {type: 'SCHEDULE'}}

test.each([
  ['RemoteAppBi.DayBusinessAnalysisNew', {pageName: '单店日销分析'}, '单店日销分析'],
  // Without its name, as from the home page and from notices.
  ['RemoteAppErp.StoreReplenishment', {pageName: ''}, '门店补货'],
  ['RemoteAppEms.emsWebRouteWorkOrderClient', undefined, '客户端工单管理'],
  ['RemoteAppHrs.ATTENDANCE', undefined, '打卡'],
  ['RemoteAppHrs.HRS_H5_PAGE', schedule, '排班'],
  ['RemoteAppHrs.HRS_H5_PAGE', {...schedule, params: {}}, '考勤组'],
  ['RemoteAppHrs.HRS_H5_PAGE', {emsUrl: 'https://example.com'}, '人事'],
  ['RemoteAppIm.UserList', undefined, ''],
  ['RemoteAppErp.Mistyped', undefined, ''],
])('%s, opened with %j, is called "%s"', (name, params, title) => {
  // An empty title is a result too: it is expected where no name is known.
  expect(renderHook(() => useMenuEntry({name, params})).result.current.name).toBe(title)
})
