/** Files with worklets name one of these; for the others, Reanimated's compiler would only take its time. */
const names = /['"](worklet|react-native-(gesture-handler|reanimated|worklets))\b/

/** By file: while `npm start` runs, only what has changed is compiled again. */
const compiled = new Map()

async function compile(code, filename) {
  const {transformAsync} = await import('@babel/core')
  return transformAsync(code, {
    filename,
    babelrc: false,
    configFile: false,
    compact: false,
    sourceMaps: true,
    // Otherwise it notes where each worklet lay on this machine.
    envName: 'production',
    parserOpts: {plugins: ['typescript', ...(filename.endsWith('.ts') ? [] : ['jsx'])]},
    plugins: [['react-native-worklets/plugin', {omitNativeOnlyData: true}]],
  })
}

/** Reanimated's compiler for browsers, where everything else goes without Babel. */
export default function compileWorklets(code) {
  if (!names.test(code)) return code
  const done = this.async()
  const known = compiled.get(this.resourcePath)
  const result = known?.code === code ? known.result : compile(code, this.resourcePath)
  compiled.set(this.resourcePath, {code, result})
  result.then(({code, map}) => done(null, code, map), done)
}

export const worklets = {test: /\.[cm]?[jt]sx?$/, loader: import.meta.filename}
