type Props = {text?: string; placeholder?: string; accessibilityLabel?: string} | null
type View = {props: Props; children: View[]}
type Fiber = {memoizedProps: {onClick(event: object): void}}

const textOf = ({props, children}: View): string =>
  [props?.text ?? props?.placeholder, ...children.map(textOf)].filter(Boolean).join(' ')

/** Takes the place of the phone's views. */
export function createRenderer() {
  let shown: View[] = []
  const labelled = new Map<string, Fiber>()
  const bare = ({props}: View, news?: Props): View => ({props: {...props, ...news}, children: []})
  const calls = {
    createNode(_tag: number, _name: string, _root: number, props: Props, fiber: Fiber): View {
      if (props?.accessibilityLabel) labelled.set(props.accessibilityLabel, fiber)
      return {props, children: []}
    },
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
  /** As a screen reader does: the newest view of this name. */
  const press = (label: string) => labelled.get(label)?.memoizedProps.onClick({})
  return {calls, press, text: () => shown.map(textOf).join(' ')}
}
