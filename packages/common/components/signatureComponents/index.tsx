import SignatureCanvas from '../SignatureCanvas'

export {SignatureDemo} from './SignatureDemo'
export {SignatureExample} from './SignatureExample'
export {SignatureCanvas}
export default SignatureCanvas

globalThis.__TAMO_COMPONENT__ ??= {}
// The app's own entry stays: under another one, a canvas that is on the screen would be drawn anew and lose its image.
__TAMO_COMPONENT__.SignatureCanvas ??= SignatureCanvas
console.log('global.__TAMO_COMPONENT__', __TAMO_COMPONENT__)
