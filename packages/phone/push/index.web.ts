/*
 * Simulates the push service over the record in binding. Every call goes through change, which
 * waits, fails or writes according to the answers knob and the network.
 */
import {network} from '../network/index.web'
import {offerKnob, phoneRecord} from '../simulator/index.web'
import {binding} from './binding.web'
import type {Push} from './types'

const answers = phoneRecord('push-answers', true)
offerKnob('push', binding.get)
/** A push service that can't be reached never answers at all. */
offerKnob('setPushAnswers', answers.set)

type Binding = ReturnType<typeof binding.get>

async function change(next: (held: Binding) => Partial<Binding>) {
  // This promise never settles, so a caller without a time limit of its own waits for good.
  if (!answers.get()) await new Promise(() => {})
  if (!(await network.isConnected())) throw new Error('the push service is out of reach')
  // Read only after the waiting, with no pause before the write: calls that run side by side, as
  // in removeAliases, don't undo each other's changes.
  const held = binding.get()
  binding.set({...held, ...next(held)})
}

export const push: Push = {
  bindAccount: account => change(() => ({account})),
  unbindAccount: () => change(() => ({account: ''})),
  addAlias: alias => change(({aliases}) => ({aliases: [...new Set([...aliases, alias])]})),
  async listAlias() {
    // Changes nothing, but makes listing hang or fail like the other calls.
    await change(() => ({}))
    return {aliasList: binding.get().aliases.join(',')}
  },
  removeAlias: alias => change(({aliases}) => ({aliases: aliases.filter(kept => kept !== alias)})),
}
