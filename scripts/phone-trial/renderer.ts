type Props = {text?: string; placeholder?: string} | null
type View = {props: Props; children: View[]}

const textOf = ({props, children}: View): string =>
  [props?.text ?? props?.placeholder, ...children.map(textOf)].filter(Boolean).join(' ')

/** Takes the place of the phone's views. */
export function createRenderer() {
  let shown: View[] = []
  const bare = ({props}: View, news?: Props): View => ({props: {...props, ...news}, children: []})
  const calls = {
    createNode: (_tag: number, _name: string, _root: number, props: Props): View => ({props, children: []}),
    cloneNodeWithNewChildren: bare,
    cloneNodeWithNewChildrenAndProps: bare,
    cloneNodeWithNewProps: (view: View, news: Props): View => ({...bare(view, news), children: view.children}),
    appendChild: ({children}: View, view: View) => void children.push(view),
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot(_root: number, views: View[]) {
      shown = views
    },
  }
  return {calls, text: () => shown.map(textOf).join(' ')}
}
