import {offerKnob, phoneRecord} from '../simulator/index.web'
import {binding} from './binding.web'
import type {Push} from './types'

const answers = phoneRecord('push-answers', true)
offerKnob('push', binding.get)
/** A push service that can't be reached never answers at all. */
offerKnob('setPushAnswers', answers.set)

const change = async (part: Partial<ReturnType<typeof binding.get>>) => {
  if (!answers.get()) await new Promise(() => {})
  binding.set({...binding.get(), ...part})
}

export const push: Push = {
  bindAccount: account => change({account}),
  unbindAccount: () => change({account: ''}),
  addAlias: alias => change({aliases: [...new Set([...binding.get().aliases, alias])]}),
  async listAlias() {
    await change({})
    return {aliasList: binding.get().aliases.join(',')}
  },
  removeAlias: alias => change({aliases: binding.get().aliases.filter(kept => kept !== alias)}),
}
