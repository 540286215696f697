import {REMOTE_APP_NAMES} from '../containers'
import {appName} from '../containers/appName'
import {hotUpdateBridge} from '../updater'

/** The update checks stand above the screens; the app puts its own in. */
export const updates = {
  /** Whether something new waits for the person; false as well when that can't be told. */
  checkUpdateForRedDot: async () => false,
  /** The check that a person starts: whatever comes of it, it tells them by itself. */
  triggerCheckUpdate: async (): Promise<unknown> => undefined,
}

/** The version of every application on this phone; an empty text for one that isn't there. */
export const installedVersions = () =>
  Promise.all(
    REMOTE_APP_NAMES.map(async name => ({
      name,
      version: await hotUpdateBridge.getInstalledRemoteVersion(appName(name)),
    })),
  )
