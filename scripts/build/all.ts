import {hostConfig, remoteConfig, run, simulatorConfig} from './browser.mjs'
import {containers} from './containers.mjs'

/** Everything that the browser host serves, as it is shipped. */
export const buildBrowser = () => run([hostConfig(), simulatorConfig(), ...containers.map(name => remoteConfig(name))])
