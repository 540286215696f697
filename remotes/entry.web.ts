type Done = (outcome: {type: string; target?: {src: string}}) => void
type LoadScript = (address: string, done: Done, key: string, script: string | number) => void

declare const __webpack_require__: {l: LoadScript}
declare const __CONTAINER__: string
declare const loadContainerScript: (script: string, container: string) => Promise<void>

// The host knows where the further scripts of an application lie, and checks them before they run.
__webpack_require__.l = (_address, done, _key, script) => {
  loadContainerScript(String(script), __CONTAINER__).then(
    () => done({type: 'load'}),
    error => done({type: String(error), target: {src: `${__CONTAINER__} ${script}`}}),
  )
}
