/*
 * Gives a template row its three pictures, loaded as PNG files from a folder below the remote
 * assets' address in the settings.
 */
import {settings} from '@tamo/core/settings'

const folder = `${settings.remoteAssetsUrl}/host-app-tamo/remote-assets/prod/assets/packages/common/src/hooks/useFilterTemplate/image`

const picture = (file: string) => ({uri: `${folder}/${file}.png`})

export const pictures = {chosen: picture('select'), filledStar: picture('collect1'), hollowStar: picture('collect')}
