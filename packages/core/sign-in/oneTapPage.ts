import {settings} from '@tamo/core/settings'
import {Dimensions} from 'react-native'

const blue = '#1A6AFF'
const white = '#FFFFFF'

/** Places on the carrier's page were drawn for a window 650 high, below a bar of 60. */
export const getOffsetY = (y: number) => Math.floor((Dimensions.get('window').height * (y - 60)) / 650)

/** Looks of the carrier's page, under the names that its kit reads. Pictures are resources of the native app. */
export const oneTapPage = () => ({
  statusBarColor: white,
  lightColor: true,
  webViewStatusBarColor: '#000000',
  navColor: white,
  navTextColor: '#333333',
  navText: '',
  navTextSize: 18,
  navReturnImgPath: 'back_icon',

  logoImgPath: 'app_logo',
  logoHidden: false,
  logoWidth: 92,
  logoHeight: 92,
  logoOffsetY: getOffsetY(128),

  numberColor: '#1F2126',
  numberSize: 30,
  numberFieldOffsetY: getOffsetY(224),

  sloganText: '本机号码',
  sloganTextColor: '#1E2126',
  sloganTextSize: 14,
  sloganOffsetY: getOffsetY(272),

  logBtnText: '本机号码一键登录',
  logBtnTextColor: white,
  logBtnTextSize: 15,
  logBtnHeight: 46,
  logBtnBackgroundPath: 'login_btn_bg',
  logBtnBackgroundPaths: ['login_btn_normal', 'login_btn_normal', 'login_btn_normal'],
  logBtnMarginLeftAndRight: 30,
  logBtnOffsetY: getOffsetY(324),

  switchAccText: '使用其他方式登录',
  switchAccTextSize: 15,
  switchAccTextColor: '#666666',
  switchOffsetY: getOffsetY(386),

  privacyBefore: '已阅读并同意',
  privacyEnd: '并授权获取本机号码',
  checkedImgPath: 'checked',
  uncheckedImgPath: 'unchecked',
  checkboxHidden: false,
  privacyState: false,
  appPrivacyOneName: '《用户协议》',
  appPrivacyOneUrl: `${settings.agreementUrl}/user.html`,
  appPrivacyTwoName: ' 《隐私条款》 ',
  appPrivacyTwoUrl: `${settings.agreementUrl}/privacy.html`,
  vendorPrivacyPrefix: '《',
  vendorPrivacySuffix: '》',
  privacyTextSize: 12,
  privacyMargin: 12,
  checkBoxWidth: 16,
  checkBoxHeight: 16,
  appPrivacyBaseColor: '#9A9B9D',
  appPrivacyColor: blue,

  privacyAlertIsNeedShow: true,
  privacyAlertMaskIsNeedShow: true,
  privacyAlertIsNeedAutoLogin: false,
  privacyAlertAlpha: 1,
  privacyAlertOperatorColor: blue,
  privacyAlertOneColor: blue,
  privacyAlertTwoColor: blue,
  privacyAlertThreeColor: blue,
  privacyAlertBackgroundColor: white,
  privacyAlertTitleContent: '用户协议及隐私保护',
  privacyAlertTitleTextSize: 18,
  privacyAlertTitleColor: '#333333',
  privacyAlertContentTextSize: 14,
  privacyAlertContentColor: '#666666',
  privacyAlertCloseImgHeight: 16,
  privacyAlertCloseImgWidth: 16,
  privacyAlertBtnTextSize: 16,
  privacyAlertBtnTextColor: white,
  privacyAlertBtnHeigth: 44,
  privacyAlertBtnWidth: 120,
  privacyAlertWidth: 300,
  privacyAlertHeight: 160,
})
