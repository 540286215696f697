import type {NavigationAction, ParamListBase, Router, StackNavigationState} from '@react-navigation/native'

/**
 * Whatever a page does to the stack, its first screen stays beneath, as it is, and there is no second one: a page written
 * for an app of its own resets the stack to itself, which would leave no way back.
 */
export const firstStays = <Action extends NavigationAction>(
  router: Router<StackNavigationState<ParamListBase>, Action>,
): Partial<typeof router> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options)
    const [first] = state.routes
    const at = next ? next.routes.findLastIndex(({name}) => name === first.name) : 0
    if (!next || (at === 0 && next.routes[0].key === first.key)) return next
    const routes = [{...first, ...next.routes[at], key: first.key}, ...next.routes.slice(at + 1)]
    return {...next, routes, index: routes.length - 1} as typeof next
  },
})
