export {multipartUpload} from './multipartUpload'
export {simpleUpload} from './simpleUpload'
