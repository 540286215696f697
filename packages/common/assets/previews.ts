import {previewFile} from './previewFiles'
import {folder} from './references'

/** The picture by which the component centre shows a module of the home page. */
export const previewOf = (key: string) => ({uri: `${folder}/${previewFile(key)}`})
