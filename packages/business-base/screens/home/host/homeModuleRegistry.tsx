import {getRemoteComponent} from '@tamo/remote/screen'
import type {ComponentType} from 'react'
import {Announce} from '../modules/Announce'
import {FastEntrance} from '../modules/FastEntrance'
import {News} from '../modules/News'
import {QuickAccess} from '../modules/QuickAccess'
import {Swiper} from '../modules/Swiper'
import type {ModuleProps} from '../modules/types'
import {remoteWidgets} from './remoteWidgets'

/** Made once, so that drawing the page again never loads a container again. */
export const homeModuleRegistry = new Map<string, ComponentType<ModuleProps>>([
  ['globalNews', News],
  ['globalFastEntrance', FastEntrance],
  ['globalAnnounce', Announce],
  ['globalSwiper', Swiper],
  ['globalApplicationList', props => <QuickAccess readonly {...props} />],
  ...Object.entries(remoteWidgets).map(
    ([key, place]) => [key, getRemoteComponent(...place) as ComponentType<ModuleProps>] as const,
  ),
])
