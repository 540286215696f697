/** Menus name their pictures without the address that a build gives them. */
export const settings = {remoteAssetsUrl: ''}
