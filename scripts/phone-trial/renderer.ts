type Props = {
  text?: string
  placeholder?: string
  accessibilityLabel?: string
  visible?: boolean
  animationType?: string
  display?: string
} | null
type Fiber = {memoizedProps: Record<string, ((event: object) => void) | undefined>}
export type View = {tag: number; name: string; fiber: Fiber; props: Props; children: View[]}

const textOf = ({props, children}: View): string =>
  [props?.text ?? props?.placeholder, ...children.map(textOf)].filter(Boolean).join(' ')

/** An iPhone takes down what isn't displayed (sliceChildShadowNodeViewPairs.cpp). */
const withoutHidden = (views: View[]): View[] =>
  views.filter(({props}) => props?.display !== 'none').map(view => ({...view, children: withoutHidden(view.children)}))

function pressablesOf({fiber, props, children}: View, name: string, around?: Fiber): Fiber[] {
  const pressable = fiber.memoizedProps.onClick ? fiber : around
  const own = pressable && [props?.text, props?.accessibilityLabel].includes(name) ? [pressable] : []
  return [...own, ...children.flatMap(view => pressablesOf(view, name, pressable))]
}

/** Takes the place of the phone's views. `follow` hears of each change. */
export function createRenderer(follow: (views: View[]) => void, platform = 'android') {
  let shown: View[] = []
  let webView: Fiber | undefined
  let injected = ''
  const bare = (view: View, news?: Props): View => ({...view, props: {...view.props, ...news}, children: []})
  const calls = {
    createNode(tag: number, name: string, _root: number, props: Props, fiber: Fiber): View {
      if (name === 'RNCWebView') webView = fiber
      return {tag, name, fiber, props, children: []}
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
      follow(views)
    },
  }
  /** The topmost view of this text or label, or what it lies in. */
  function press(name: string) {
    const pressables = shown.flatMap(view => pressablesOf(view, name))
    if (!pressables.length) throw new Error(`there is no "${name}" to press`)
    pressables.at(-1)?.memoizedProps.onClick?.({})
  }
  /** As the page in the newest web view does. */
  const post = (url: string, frame: object) =>
    webView?.memoizedProps.onMessage?.({nativeEvent: {url, data: JSON.stringify(frame)}})
  /** What the views show, and what the app has told its web pages. */
  const text = () => [...(platform === 'ios' ? withoutHidden(shown) : shown).map(textOf), injected].join(' ')
  /** What the newest web view is given. */
  const webViewProps = () => webView?.memoizedProps
  return {calls, press, post, text, webViewProps}
}
