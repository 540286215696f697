import '@tamo/phone/react-native/viewValues'
import './register'
