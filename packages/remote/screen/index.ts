export {ErrorFallbackComponent} from './ErrorFallbackComponent'
export {getRemoteComponent} from './getRemoteComponent'
