// Apart from the other utilities, which ask neither who is signed in nor any service.

// Only for remote applications.

export {getExpectedDate} from './getExpectedDate'
export {uploadFiles} from './uploadFiles'
