export {download} from './download'
export {savePicture} from './savePicture'
