import {authModel} from '@tamo/core/session'
import {deviceFacts} from '@tamo/phone/device'
import {remoteDebugger} from '@tamo/phone/remote-debugger'

let instance: PageSpyManager | undefined

/** Holds the app's one remote-debugging connection. */
export class PageSpyManager {
  static getInstance() {
    instance ??= new PageSpyManager()
    return instance
  }

  private connected = false

  show() {
    if (this.connected) return console.log('remote debugging is running already')
    const {tel, account} = authModel.state.userInfos
    const title = [tel, account, `${deviceFacts.brand} ${deviceFacts.model}`].filter(Boolean).join('-')
    remoteDebugger.connect({project: 'tamoApp', title})
    this.connected = true
  }
}
