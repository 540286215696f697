// Google's barcode library can't be built for the simulators of today's Macs.
const forSimulator = {'react-native-vision-camera-barcode-scanner': {platforms: {ios: null}}}

module.exports = {
  commands: require('@callstack/repack/commands/rspack'),
  assets: ['./packages/tamo/iconfont/fonts'],
  dependencies: process.env.SIMULATOR ? forSimulator : {},
}
