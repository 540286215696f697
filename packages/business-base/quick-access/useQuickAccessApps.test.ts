/*
 * Runs the hook on a menu of four permitted routes with three of them stored, then changes the
 * stored names and reads the routes that it returns.
 */
import {type ApplicationEntry, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {useWorkbenchStore} from '@tamo/core/stores'
import {act, renderHook} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {useQuickAccessApps} from './useQuickAccessApps'

// The request never settles, so no answer can replace the names that the test puts into the store.
// Everything else of the module stays real, including the matching of names to routes.
vi.mock('@tamo/core/common-apps', async original => {
  const never = () => new Promise(() => {})
  return {...(await original<object>()), loadApps: never, reorderApps: never}
})

test('what comes or goes while an order is on its way shows at once, or the next drag would undo it', () => {
  const [a, b, c, d] = ['A', 'B', 'C', 'D'].map(screen => `RemoteAppErp.${screen}`)
  const ERP = [a, b, c, d].map(route => ({route, isHasAuth: true}) as ApplicationEntry)
  useRemoteRouteStore.setState({remoteRoute: {ERP}})
  useWorkbenchStore.setState({quickAccessApps: [a, b, c]})
  const {result} = renderHook(useQuickAccessApps)

  act(() => void result.current.reorder([c, b, a]))
  act(() => useWorkbenchStore.setState({quickAccessApps: [a, c, d]}))
  expect(result.current.apps.map(({route}) => route)).toEqual([c, a, d])
})
