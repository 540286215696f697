/** Apart from the others, so that the first screen does without their long table. */
export const loginPictures = {
  loginBackground: ['images/login_bg', 1440, 2560],
  loginLogo: ['images/loginlogo', 288, 288],
} as const
