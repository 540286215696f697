/** Files with worklets name one of these; for the others, Reanimated's compiler would only take its time. */
const names = /['"](worklet|react-native-(gesture-handler|reanimated|worklets))\b/

const exportsLikeNode = /^module\.exports/m

/** Some libraries hold what only the phones' compiler reads: Flow's types, or both kinds of modules in one script. */
const isForPhones = (code, file) =>
  /[\\/]node_modules[\\/].*\.js$/.test(file) &&
  (/@flow\b/.test(code) || (/^import /m.test(code) && exportsLikeNode.test(code)))

/** By file: while `npm start` runs, only what has changed is compiled again. */
const compiled = new Map()

async function compile(code, filename) {
  const {transformAsync} = await import('@babel/core')
  const phones = isForPhones(code, filename)
  return transformAsync(code, {
    filename,
    babelrc: false,
    configFile: false,
    compact: false,
    sourceMaps: true,
    // Otherwise it notes where each worklet lay on this machine.
    envName: 'production',
    presets: phones
      ? [['module:@react-native/babel-preset', {disableImportExportTransform: !exportsLikeNode.test(code)}]]
      : [],
    parserOpts: phones ? {} : {plugins: ['typescript', ...(filename.endsWith('.ts') ? [] : ['jsx'])]},
    plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true}]],
  })
}

/** What Reanimated's compiler makes of a script, if that needs it. */
export function compileWorklets(code, file) {
  if (!names.test(code) && !isForPhones(code, file)) return
  const known = compiled.get(file)
  const result = known?.code === code ? known.result : compile(code, file)
  compiled.set(file, {code, result})
  return result
}

/** For browsers, where everything else goes without Babel. */
export default function workletsLoader(code) {
  const result = compileWorklets(code, this.resourcePath)
  if (!result) return code
  const done = this.async()
  result.then(({code, map}) => done(null, code, map), done)
}

export const worklets = {test: /\.[cm]?[jt]sx?$/, loader: import.meta.filename}
