import {authModel} from '@tamo/core/session'
import {restartApp} from '@tamo/phone/restart'
import {FailurePage} from '@tamo/theme/boundary'

/**
 * A boundary's fallback where nothing is left to go back to. A fresh start keeps the sign-in; if something that the phone
 * has stored is the cause, signing out removes it.
 */
export const wayOut = (_: Error, again: () => void) => (
  <FailurePage
    title="页面出错了"
    text={'请重新打开应用。\n如果仍然无法使用，请重新登录。'}
    ways={[
      {text: '重新打开', onPress: restartApp},
      {
        text: '重新登录',
        onPress() {
          authModel.logout()
          again()
        },
      },
    ]}
  />
)
