/** Apart from the others, so that the first screen does without their long table. */
export const loginPictures = {
  bg: ['images/bg', 750, 600],
  app_logo: ['images/app_logo', 184, 184],
  wechat_login_icon: ['images/wechat_login_icon', 108, 108],
  feishu_login_icon: ['images/feishu_login_icon', 108, 108],
} as const
