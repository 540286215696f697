import {offerKnob} from '../simulator/index.web'

export function restartApp() {
  location.reload()
}

offerKnob('restart', restartApp)
