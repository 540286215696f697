/*
 * Holds the menu entries against the seed's full set of rights, so that a menu asking for a new
 * right fails here.
 */
import {applicationsArr} from '@tamo/common/config/remoteRoute'
import {biTab} from '@tamo/common/config/remoteRoute/menus/biTab'
import {hrsTab} from '@tamo/common/config/remoteRoute/menus/hrsTab'
import {meets} from '@tamo/core/permissions/meets'
import {expect, test} from 'vitest'
import {everyRight} from './seed/rights'

test('"every right" keeps up with what the menus ask for', () => {
  const entries: Pick<(typeof applicationsArr)[0], 'isHasAuth' | 'appType'>[] = [
    ...applicationsArr,
    ...biTab.flatMap(({children}) => children),
    ...hrsTab.flatMap(({children}) => children),
  ]
  const person = {authorities: everyRight}
  // Comparing the leftovers with an empty list makes a failure show which entries lack their
  // right.
  expect(entries.filter(({isHasAuth, appType}) => isHasAuth && !meets(isHasAuth, person, appType))).toEqual([])
})
