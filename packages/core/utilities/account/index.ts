// Apart from the other utilities, which the session itself is built on.
export {getExpectedDate} from './getExpectedDate'
export {uploadFiles} from './uploadFiles'
