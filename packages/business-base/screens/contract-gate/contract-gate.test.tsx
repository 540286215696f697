/*
 * Runs the contract gate against a test service whose answers the tests hold back and release
 * themselves. `ask` starts a check and returns the function that answers it, so the order of
 * answers is free to choose. Every test begins with the gate shut, which `beforeEach` reaches
 * through a real check.
 */
import {authModel, endSignIn} from '@tamo/core/session'
import {FloatingHost} from '@tamo/theme/floating'
import {act, render, screen, waitFor} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest'
import {servicesForTest} from '../../../../backend/forTests'
import {ok, type Reply, refuse} from '../../../../backend/http'
import {TamoAllTips} from '.'
import {messageOf} from './message'

let services: Awaited<ReturnType<typeof servicesForTest>>
/**
 * Holds the resolver of each request that is still unanswered.
 */
const waiting: Array<(reply: Reply) => void> = []

beforeAll(async () => {
  services = await servicesForTest({more: [() => new Promise(answer => waiting.push(answer))]})
})
afterAll(() => services.close())

const unsigned = ok({sign: false})
const gate = () => screen.queryByText('知道了')

/** Starts a check, and gives the operation that answers it. */
async function ask() {
  const check = TamoAllTips.getIsNeedDialog('13911110022')
  // Waiting for exactly one entry ensures that `pop` takes the resolver of this check, so two
  // checks can be open without being mixed up.
  await waitFor(() => expect(waiting).toHaveLength(1))
  const answer = waiting.pop()
  return (reply: Reply) =>
    act(() => {
      answer?.(reply)
      // Returning the check makes `act` wait until the reply has been handled, not merely sent.
      return check
    })
}

beforeEach(async () => {
  endSignIn({isLoggedIn: true, userInfos: {id: 122}})
  render(
    <>
      <TamoAllTips />
      <FloatingHost />
    </>,
  )
  await (await ask())(unsigned)
  await screen.findByText('知道了')
})

test.each([
  [{empower_count: '3', declaration_count: 1}, '签署3份经营授权函、1份无关联关系声明。请通过'],
  [{empower_count: 2, declaration_count: 0}, '签署2份经营授权函、请通过'],
  [{empower_count: 'some'}, '签署请通过'],
])('the message counts %j', (state, text) => expect(messageOf(state)).toContain(text))

test('only an answer of the service opens the gate again', async () => {
  // None of these opens the gate, not even the refusal that carries `sign: true`. `ok({})` does,
  // since only `sign === false` shuts it.
  for (const reply of [refuse(500, '失败', {sign: true}), ok(null), {status: 0}]) {
    await (await ask())(reply)
    expect(gate()).not.toBeNull()
  }
  await (await ask())(ok({}))
  expect(gate()).toBeNull()
})

test('only the newest check counts', async () => {
  const [older, newer] = [await ask(), await ask()]
  await newer(ok({sign: true}))
  // This answer would shut the gate again, but its check number is one behind the newest.
  await older(unsigned)
  expect(gate()).toBeNull()
})

test('a sign-out takes the gate away, and a late answer does not bring it back', async () => {
  const late = await ask()
  await act(() => authModel.logout())
  // Its check is still the newest one, so it is the changed sign-in number that discards it.
  await late(unsigned)
  expect(gate()).toBeNull()
})

test('a gate that can not be drawn stays shut, and can be tried again', async () => {
  // Null can't be destructured by `messageOf`, so the window throws while rendering and the
  // boundary shows the fallback, which has the same button.
  act(() => TamoAllTips.updateContent(null as never))
  expect(gate()).not.toBeNull()
  screen.getByText('重试')
  act(() => TamoAllTips.updateContent('请签署合同'))
  act(() => screen.getByText('重试').click())
  screen.getByText('请签署合同')
})
