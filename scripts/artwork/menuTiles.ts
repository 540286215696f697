import {builtInMenus} from '../build/publish'

/** The systems' logos, the tiles and the reports of the built-in menus, each with the path of its picture. */
export async function menuTiles() {
  const menus = await builtInMenus()
  const logos = menus['base/tab.json'].map(({value, name, image}) => ({system: value, name, image}))
  const tiles = Object.entries(menus['router.json']).flatMap(([system, entries]) =>
    entries
      // A page of the reports that repeats the picture before it is a detail of that report.
      .filter(({hiddenMenu, moduleName, isHasAuth, image}, i) =>
        hiddenMenu ? system === 'ERP' && moduleName === '数据' && image !== entries[i - 1].image : isHasAuth,
      )
      .map(({name, image}) => ({system, name, image})),
  )
  return [...logos, ...tiles].map(({system, name, image}) => ({
    system,
    name,
    path: `packages/common/src/${image?.replace('.png', '')}`,
  }))
}
