import {EnvironmentConfig} from '@tamo/core/settings'
import {containerLoader} from '@tamo/phone/containers'
import {remoteAppsConfig} from '../containers'

for (const name of Object.keys(remoteAppsConfig)) {
  containerLoader.setResolver(
    name,
    async script => `${EnvironmentConfig.bundlePrefix}/rn-bundles/${name}/${script}.container.bundle`,
  )
}
