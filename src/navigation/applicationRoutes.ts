import type {ApplicationFields} from '@tamo/common/config/remoteRoute'

/** Routes that get a screen, each once: the navigator refuses to hold a name twice. */
export const applicationRoutes = (menu: ApplicationFields) => [
  ...new Set(
    Object.values(menu)
      .flat()
      .filter(({route, hiddenStack}) => route && !hiddenStack)
      .map(({route}) => route),
  ),
]
