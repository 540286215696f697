/*
 * Checks which application tiles are shown for a system and a person, and what a press opens.
 * Rights and navigation are replaced, while the session and the workbench store are the real ones
 * and keep their state between tests, so tilesOf sets both before it renders.
 */
import {authModel} from '@tamo/core/session'
import {useWorkbenchSystemStore} from '@tamo/core/stores'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoCommApp} from '.'

const {open} = vi.hoisted(() => ({open: vi.fn()}))
vi.mock('@tamo/core/navigation', async original => ({...(await original<object>()), useOpenRoute: () => open}))
// Refuses a missing spec and one whose text contains 调入单.
vi.mock('@tamo/core/permissions', () => ({hasRight: (spec: unknown) => spec && !String(spec).includes('调入单')}))

function tilesOf(system: string, userInfos = {}) {
  authModel.setUserInfos(userInfos)
  useWorkbenchSystemStore.getState().setSystem(system)
  render(<TamoCommApp />)
  return screen.queryAllByRole('button').map(tile => tile.textContent)
}

test('the chosen applications that the person may open stand in the order of the catalogue', () => {
  expect(tilesOf('ERP')).toEqual(['采购收货单', '采购退货单', '零售调价', '门店补货', '调出单'])
})

test.each([
  ['SMS', 8],
  ['Unknown', 0],
])('the system %s shows %i', (system, count) => expect(tilesOf(system)).toHaveLength(count))

test('a supplier has their own system, whatever the workbench has', () => {
  // The workbench is set to ERP here, yet the opened route must carry SCM.
  tilesOf('ERP', {supplier: {id: 1}})
  fireEvent.click(screen.getByText('发货单'))
  expect(open).toHaveBeenCalledWith('RemoteAppScm.InvoiceOrder', {pageName: '发货单', system: 'SCM'})
})
