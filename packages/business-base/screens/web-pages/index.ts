import {getRemoteComponent} from '@tamo/remote/screen'
import {ApplicationFrame} from '../../application-frame'

/** A web page that was opened without a network comes with it. */
export const BaseWebView = getRemoteComponent('RemoteAppBase', 'BaseWebView', ApplicationFrame, true)
