import type {Rooms} from '@tamo/phone/containers'

/** All that remote applications have in common with the app, by the names that they import. The build fills it in. */
export default {} as Rooms
