import {getRemoteComponent} from '@tamo/remote/screen'
import {ApplicationFrame} from '../../application-frame'

export const BaseWebView = getRemoteComponent('RemoteAppBase', 'BaseWebView', ApplicationFrame)
