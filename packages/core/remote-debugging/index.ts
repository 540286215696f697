import {authModel, type UserProfile} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {deviceFacts} from '@tamo/phone/device'
import {on} from '@tamo/phone/events'
import {remoteDebugger} from '@tamo/phone/remote-debugger'

type UserInfo = Partial<Pick<UserProfile, 'account' | 'tel'>>

const server = settings.debuggingServers[BuildConfig.ENV === 'PROD' ? 'production' : 'other']

const userInfoOf = ({account, tel}: UserInfo): UserInfo => ({account, tel})

const logged = (error: unknown) => void console.warn('remote debugging:', error)

let instance: PageSpyManager | undefined

/**
 * Holds the app's one remote-debugging session, titled with whoever is signed in. It ends when they leave; one that was
 * opened on the login page goes on to watch the sign-in.
 */
export class PageSpyManager {
  static getInstance() {
    instance ??= new PageSpyManager()
    return instance
  }

  /** The session's id, held from the moment it is asked for; none where it failed to open. */
  private pageSpyInstance?: Promise<string | undefined>
  private isInitialized = false
  private userInfo = userInfoOf(authModel.state.userInfos)
  private shakeListener?: () => void

  private constructor() {
    authModel.subscribe(({userInfos}, {userInfos: before}) => {
      if (userInfos === before) return
      if (before.id !== undefined && String(userInfos.id) !== String(before.id)) this.hide()
      this.updateUserInfo(userInfoOf(userInfos))
    })
  }

  init() {
    if (!this.isInitialized) remoteDebugger.registerPlugin()
    this.isInitialized = true
  }

  enableShakeToShow() {
    this.shakeListener ??= on('onDeviceShake', () => this.show())
  }

  disableShakeToShow() {
    this.shakeListener?.()
    this.shakeListener = undefined
  }

  async show() {
    if (!this.isInitialized) return console.warn('remote debugging is not prepared')
    if (this.pageSpyInstance) return console.log('remote debugging is running already')
    const session = this.getUserTitle()
      .then(title => remoteDebugger.connect({project: 'tamoApp', server, disabledPlugins: ['WebSocketPlugin'], title}))
      .catch(logged)
    this.pageSpyInstance = session
    if (!(await session) && this.pageSpyInstance === session) this.pageSpyInstance = undefined
  }

  hide() {
    this.pageSpyInstance?.then(id => id && remoteDebugger.close(id)).catch(logged)
    this.pageSpyInstance = undefined
  }

  async updateUserInfo(partial: UserInfo) {
    this.userInfo = {...this.userInfo, ...partial}
    await this.retitle()
  }

  async clearUserInfo() {
    this.userInfo = {}
    await this.retitle()
  }

  getUserInfo() {
    return {...this.userInfo}
  }

  async getUserTitle() {
    const {tel, account} = this.userInfo
    return [tel, account, `${deviceFacts.brand} ${deviceFacts.model}`].filter(Boolean).join('-')
  }

  destroy() {
    this.disableShakeToShow()
    this.hide()
    this.clearUserInfo()
    this.isInitialized = false
  }

  private retitle() {
    return this.pageSpyInstance
      ?.then(async id => id && remoteDebugger.retitle(id, await this.getUserTitle()))
      .catch(logged)
  }
}

export const getTamoPageSpy = PageSpyManager.getInstance

/** A build without a server stays unprepared, so nothing can open a session. */
export function prepareRemoteDebugging() {
  if (server) getTamoPageSpy().init()
}

/** Only for remote applications. */
export default PageSpyManager.getInstance
