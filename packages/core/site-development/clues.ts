/** A clue that somebody works on has another screen than one in the pool. */
export const clueRoute = ({state}: {state?: unknown}) =>
  ['CLUE', 'FOLLOW', 'INIT'].includes(state as string)
    ? 'RemoteAppSds.ClueBusinessDetail'
    : 'RemoteAppSds.CluePoolDetail'
