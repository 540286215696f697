/*
 * Removes all the aliases that the push service lists, at the same time; one failure fails the
 * whole call.
 */
import {push} from '.'

export async function removeAliases() {
  const {aliasList} = await push.listAlias()
  // Splitting an empty list gives one empty name, which the filter takes out.
  const aliases = aliasList?.split(',').filter(Boolean) ?? []
  await Promise.all(aliases.map(alias => push.removeAlias(alias)))
}
