import {join} from 'node:path'

/** The bundlers' rule for the `paths` of tsconfig.json. A library may have a dependency of such a name. */
export const shortPaths = {
  exclude: /[\\/]node_modules[\\/]/,
  resolve: {tsConfig: {configFile: join(import.meta.dirname, '../../tsconfig.json')}},
}
