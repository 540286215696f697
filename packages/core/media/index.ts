export {download} from './download'
export {showPhoneToast} from './phoneToast'
export {savePicture} from './savePicture'
