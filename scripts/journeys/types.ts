import type {Browser} from 'playwright-core'
import type {startHost} from '../host'

export type Surroundings = {browser: Browser; host: Awaited<ReturnType<typeof startHost>>}

/** Something that a person does in the running app, from the first tap to what they see at the end. */
export type Journey = {name: string; run(surroundings: Surroundings): Promise<void>}
