import type {ComponentType} from 'react'
import {later} from './later'
import {ScreenOnItsWay} from './ScreenOnItsWay'

type PropsOf<Screen> = Screen extends ComponentType<infer Props extends object> ? Props : never

/** Gives the screens that a feature exports by their names; its script is fetched when the first of them opens. */
export const screensOf =
  <Exports>(read: () => Promise<Exports>) =>
  <Name extends keyof Exports>(name: Name) =>
    later(async () => (await read())[name] as ComponentType<PropsOf<Exports[Name]>>, ScreenOnItsWay)
