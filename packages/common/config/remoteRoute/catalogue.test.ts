/*
 * Compares the built-in catalogue with the workbench tabs, system by system, by matching each
 * tile's moduleName against the group titles.
 */
import {expect, test} from 'vitest'
import {applicationFields} from './catalogue'
import {systemList} from './systems'
import {tabBarFields} from './tabBarFields'

test('every tile stands in a group that its system has in the workbench', () => {
  const strays = systemList.flatMap(({value}) => {
    const titles = tabBarFields[value]?.application.map(({title}) => title)
    const tiles = (applicationFields[value] ?? []).filter(({hiddenMenu}) => !hiddenMenu)
    // A system without tabs has no titles, so each of its tiles counts as a stray.
    return tiles.filter(({moduleName}) => !titles?.includes(moduleName))
  })
  expect(strays).toEqual([])
})
