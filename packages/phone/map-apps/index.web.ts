/*
 * Plays the map apps in the browser: the link's scheme picks the app, and that app's installed
 * record decides between a dialog and links.open.
 */
import {links} from '../links'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {knownMapApps} from './installed.web'
import type {MapApps} from './types'

offerKnob('installMapApp', (app: keyof typeof knownMapApps, installed: boolean) =>
  knownMapApps[app].installed.set(installed),
)

/** A dialog plays the map app, and shows what that reads from the link. */
export const mapApps: MapApps = {
  async open(link) {
    const {protocol, searchParams} = new URL(link)
    // The protocol ends in a colon, which the schemes lack: "baidumap:" becomes "baidumap".
    const app = Object.values(knownMapApps).find(({schemes}) => schemes.includes(protocol.slice(0, -1)))
    // For the scheme of an app that isn't installed links.open throws, while web addresses still
    // open.
    if (!app?.installed.get()) return links.open(link)
    const lines = [...searchParams].map(([name, value]) => `${name}: ${value}`)
    Alert.alert(app.name, lines.join('\n'), [{text: '返回应用'}])
  },
}
