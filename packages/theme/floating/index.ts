export {FloatingHost} from './FloatingHost'
export {floating} from './store'
export {showToast, type ToastOptions} from './toast'
