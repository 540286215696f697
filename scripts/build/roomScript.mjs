import {rooms} from './shared.mjs'

/** Fills `src/rooms.ts`, and again whenever a room comes or goes while the bundler watches. */
export default function roomScript() {
  this.addContextDependency(this.context.replace(/src$/, 'packages'))
  const {packages} = this.getOptions()
  const rows = [...packages, ...rooms()].map(
    name => `'${name}': () => import(/* webpackChunkName: "${name.split('/')[1]}" */ '${name}')`,
  )
  return `export default {${rows}}`
}
