/*
 * Binds the shared tree page to two requests, one for organisations and one for departments. Each
 * screen reads its route's parameters, starts its load and hands both to `TreePage`, which does
 * the ticking and the way back. Departments also bring a title of their own and may bar one record
 * from being ticked.
 */
import {useOpening} from '@tamo/core/hooks'
import type {ScreenProps} from '@tamo/core/navigation'
import {type RequestOptions, useLoad} from '@tamo/core/requests'
import {findDepartments, findOrganizations, type OrganizationQuery} from '@tamo/core/requests/endpoints'
import type {TreeValue} from '@tamo/core/trees'
import {readParams} from '@tamo/core/utilities'
import type {GivenValue} from '@tamo/theme/entries'
import {TreePage, type TreePageParams} from './TreePage'

export type OrganizationSelectParams = TreePageParams & {
  /** Path of another flat list. */
  url?: string
}

export type DepartmentSelectParams = OrganizationSelectParams & {
  /** Further fields of the request. The department `org_id` can't be ticked. */
  queryParams?: {org_id?: TreeValue | null; [field: string]: GivenValue} | null
}

export function OrganizationSelect({route, navigation}: ScreenProps<'organizationSelect'>) {
  const params = readParams(route.params, {texts: ['title', 'url']})
  const load = useLoad(findOrganizations, {url: params.url})
  // Another key makes React mount the page afresh, so ticks held in its state don't carry over.
  return <TreePage key={useOpening(route.params)} {...params} page={{route, navigation}} load={load} empty="暂无组织" />
}

const loadDepartments = (query: OrganizationQuery, options?: RequestOptions) =>
  findDepartments(query, options).catch(error => {
    // Thrown on after the log, or the load would end well with undefined instead of failing.
    console.log('获取部门数据失败:', error.message)
    throw error
  })

export function DepartmentTreeSelect({route, navigation}: ScreenProps<'departmentSelect'>) {
  const {title = '选择部门', url, queryParams, ...params} = readParams(route.params, {texts: ['title', 'url']})
  const load = useLoad(loadDepartments, {url, queryParams})
  return (
    <TreePage
      key={useOpening(route.params)}
      {...params}
      title={title}
      page={{route, navigation}}
      load={load}
      empty="暂无部门"
      barred={queryParams?.org_id}
    />
  )
}
