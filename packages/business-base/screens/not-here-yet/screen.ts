/*
 * Makes the placeholder page available as a screen, through a dynamic import.
 */
import {screensOf} from '@tamo/core/navigation'

export const notHereYet = screensOf(() => import('.'))('NotHereYet')
