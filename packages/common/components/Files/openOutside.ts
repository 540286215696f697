import {links} from '@tamo/phone/links'

/** Hands a file to the system. The log leaves out the address, which may hold a token. */
export const openOutside = (url: string) => links.open(url).catch(() => console.warn('nothing opens this file'))
