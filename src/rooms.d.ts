/** Made by the build: all that remote applications have in common with the app, by the names that they import. */
declare const rooms: import('@tamo/phone/containers').Rooms
export default rooms
