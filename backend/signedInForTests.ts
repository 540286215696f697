import {authModel} from '@tamo/core/sign-in'
import {afterAll, beforeEach} from 'vitest'
import {servicesForTest} from './forTests'

export const signIn = (username: string) =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', username, password: 'tamo1234', company_id: 1001})

/** The services for a whole test file: each test begins with this person signed in and no calls on record. */
export async function servicesSignedInAs(username: string) {
  const services = await servicesForTest()
  afterAll(() => services.close())
  beforeEach(async () => {
    await signIn(username)
    services.forgetCalls()
  })
  return services
}
