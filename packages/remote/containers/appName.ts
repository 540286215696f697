/** Name of an application in the bundle store and in the phone's folders: "RemoteAppErp" gives "remote-app-erp". */
export const appName = (container: string) =>
  container.replace(/[A-Z]/g, (letter, place) => `${place ? '-' : ''}${letter.toLowerCase()}`)
