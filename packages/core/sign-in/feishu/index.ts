export {FeishuCallbackManager, feishuCallbackManager} from './FeishuCallbackManager'
export {FeishuLoginManager, feishuLoginManager, setFeishuLoginHooks} from './FeishuLoginManager'
export {useFeishuLogin} from './useFeishuLogin'
export {useFeishuUrlScheme} from './useFeishuUrlScheme'
