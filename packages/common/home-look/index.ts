import {images, type PictureReference} from '@tamo/common/assets'
import {TOKEN} from '@tamo/theme/foundation'

/** The pictures come over the network; until they do, `ground` keeps the header readable. */
const backgrounds: Record<string, {picture: PictureReference; ground: string} | undefined> = {
  default: {picture: images.home_bg, ground: '#E3ECFA'},
  blue: {picture: images['home_bg-1'], ground: '#2272FF'},
  green: {picture: images['home_bg-3'], ground: '#0A9E63'},
  orange: {picture: images['home_bg-2'], ground: '#F56A14'},
}

/** The header of the home's tabs under a theme. */
export const lookOf = (themeName: string) => ({
  ...backgrounds[themeName],
  color: themeName === 'default' ? TOKEN.grey_10 : '#fff',
})
