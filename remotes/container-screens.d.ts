declare module 'container-screens' {
  const screens: import('./types').Screens
  export default screens
}
