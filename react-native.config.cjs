module.exports = {commands: require('@callstack/repack/commands/rspack'), assets: ['./packages/tamo/iconfont/fonts']}
