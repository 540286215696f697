import {settings} from '@tamo/core/settings'
import {emit} from '@tamo/phone/events'
import {renderHook} from '@testing-library/react'
import {beforeAll, expect, test} from 'vitest'
import {startServices} from '../../../backend'
import {authModel, useLogOut} from './index'

let services: Awaited<ReturnType<typeof startServices>>
beforeAll(async () => {
  services = await startServices()
  Object.assign(settings, {apiUrl: services.url})
  renderHook(useLogOut)
  return services.close
})

test('sign in and out', async () => {
  await authModel.onePassIdaasLogin({
    loginType: 'idaas_password',
    company_id: 1001,
    account: 'lina',
    password: 'tamo1234',
    curTab: '2',
  })
  expect(authModel.state).toMatchObject({isLoggedIn: true, isLoading: false, userInfos: {name: '李娜'}})
  emit('logOut')
  expect(authModel.state).toMatchObject({isLoggedIn: false, authorization: '', userInfos: {}})
})
