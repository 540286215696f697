import {hostConfig, root, run, simulatorConfig} from './browser.mjs'
import {refuseMachinePaths} from './machinePaths'
import {lastingStore, publish, publishMenus} from './publish'

/** Everything that the browser host serves, as it is shipped. */
export async function buildBrowser() {
  await Promise.all([run([hostConfig(), simulatorConfig()]), publish(lastingStore()), publishMenus(lastingStore())])
  await Promise.all(['web', 'simulator'].map(folder => refuseMachinePaths(`${root}/out/${folder}`)))
}
