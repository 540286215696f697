export {convertMovToMp4} from './convertMovToMp4'
export {download} from './download'
export {savePicture} from './savePicture'
export {addWatermark, genUserTimeStr} from './watermark'
