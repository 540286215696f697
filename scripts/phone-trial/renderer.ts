type Props = {text?: string; placeholder?: string; accessibilityLabel?: string} | null
type View = {props: Props; children: View[]}
type Fiber = {memoizedProps: Record<'onClick' | 'onMessage', (event: object) => void>}

const textOf = ({props, children}: View): string =>
  [props?.text ?? props?.placeholder, ...children.map(textOf)].filter(Boolean).join(' ')

/** Takes the place of the phone's views. */
export function createRenderer() {
  let shown: View[] = []
  const labelled = new Map<string, Fiber>()
  let webView: Fiber | undefined
  let injected = ''
  const bare = ({props}: View, news?: Props): View => ({props: {...props, ...news}, children: []})
  const calls = {
    createNode(_tag: number, name: string, _root: number, props: Props, fiber: Fiber): View {
      if (props?.accessibilityLabel) labelled.set(props.accessibilityLabel, fiber)
      if (name === 'RNCWebView') webView = fiber
      return {props, children: []}
    },
    cloneNodeWithNewChildren: bare,
    cloneNodeWithNewChildrenAndProps: bare,
    cloneNodeWithNewProps: (view: View, news: Props): View => ({...bare(view, news), children: view.children}),
    appendChild: ({children}: View, view: View) => void children.push(view),
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    dispatchCommand(_view: View, command: string, [script]: unknown[]) {
      if (command === 'injectJavaScript') injected += script
    },
    completeRoot(_root: number, views: View[]) {
      shown = views
    },
  }
  /** As a screen reader does: the newest view of this name. */
  const press = (label: string) => labelled.get(label)?.memoizedProps.onClick({})
  /** As the page in the newest web view does. */
  const post = (url: string, frame: object) =>
    webView?.memoizedProps.onMessage({nativeEvent: {url, data: JSON.stringify(frame)}})
  /** What the views show, and what the app has told its web pages. */
  const text = () => [...shown.map(textOf), injected].join(' ')
  return {calls, press, post, text}
}
