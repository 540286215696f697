import {getRemoteComponent} from '@tamo/remote/screen'

export const BaseWebView = getRemoteComponent('RemoteAppBase', 'BaseWebView')
