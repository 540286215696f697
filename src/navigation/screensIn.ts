import type {Feature, HostRoutes, ScreenGroup} from '@tamo/core/navigation'
import * as features from './features'

type RoutesIn<Groups> = Groups extends unknown ? {[Group in keyof Groups]: keyof Groups[Group]}[keyof Groups] : never

type WithoutScreen = Exclude<keyof HostRoutes, RoutesIn<(typeof features)[keyof typeof features]>>

/** The type check fails here, with the route's name, when no feature of the list has a screen for it. */
const all: Feature[] = Object.values(features) satisfies [WithoutScreen] extends [never] ? Feature[] : WithoutScreen

/** One group of the root stack, from all features. */
export const screensIn = (group: keyof Feature): ScreenGroup => ({
  screenOptions: {headerShown: false},
  screens: Object.assign({}, ...all.map(feature => feature[group])),
})
