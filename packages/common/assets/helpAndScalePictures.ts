/** Of the help page and the network scale's page. */
export const helpAndScalePictures = {
  help: ['images/settings/help', 120, 120],
  networkScale: ['images/settings/network_scale', 480, 330],
} as const
