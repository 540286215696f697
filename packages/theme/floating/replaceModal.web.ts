export {replaceModal} from '@tamo/phone/react-native/Modal.web'
