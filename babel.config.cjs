// The phones' compiler takes `let` in loops for `var`: without the preset's block scoping, all functions that a loop makes
// would share one variable.
module.exports = {presets: ['module:@react-native/babel-preset'], plugins: ['react-native-worklets/plugin']}
