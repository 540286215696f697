declare module 'container-screens' {
  const screens: import('./types').Screens
  export default screens
}

/** Version that this build is published as. */
declare const __VERSION__: string
