export {useFeishuUrlScheme} from './useFeishuUrlScheme'

// Only for remote applications.

export {FeishuCallbackManager, feishuCallbackManager} from './FeishuCallbackManager'
export {FeishuLoginManager, feishuLoginManager, setFeishuLoginHooks} from './FeishuLoginManager'
export {useFeishuLogin} from './useFeishuLogin'
