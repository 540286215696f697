export {useScriptedSync as useSyncScroll} from './useScriptedSync'
