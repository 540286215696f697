/*
 * Restarts by reloading the page, whose `pagehide` then emits `appEnds`, as leaving it does.
 */
import {emit} from '../events'
import {offerKnob} from '../simulator/index.web'

export function restartApp() {
  location.reload()
}

addEventListener('pagehide', () => emit('appEnds'))
offerKnob('restart', restartApp)
