export {convertMovToMp4} from './convertMovToMp4'
export {download} from './download'
export {savePicture} from './savePicture'
export {addWatermark} from './watermark'

// Only for remote applications.

export {genUserTimeStr} from './watermark'
