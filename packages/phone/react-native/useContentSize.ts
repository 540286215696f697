/*
 * Measures the textarea after every render of its component and tells the size when its height
 * differs from the last one told. The returned `ref` has to be attached, or there is no node to
 * measure.
 */
import {type Ref, useCallback, useLayoutEffect, useRef} from 'react'
import type {TextInputProps} from 'react-native'

/** Reports the height that the text needs, which shrinks as well as grows; the browser tells the taller box instead. */
export function useContentSize({multiline, onContentSizeChange}: TextInputProps, ref?: Ref<HTMLTextAreaElement>) {
  const input = useRef<HTMLTextAreaElement>(null)
  const reported = useRef(0)

  const measure = () => {
    const node = input.current
    if (!multiline || !onContentSizeChange || !node) return
    const {height} = node.style
    node.style.height = '0'
    const contentSize = {width: node.scrollWidth, height: node.scrollHeight}
    node.style.height = height
    // A caller that keeps the height in state renders again, which runs the layout effect again;
    // an equal height ends that circle here.
    if (contentSize.height === reported.current) return
    reported.current = contentSize.height
    onContentSizeChange({nativeEvent: {contentSize}} as never)
  }
  useLayoutEffect(measure)

  const keep = useCallback(
    (node: HTMLTextAreaElement | null) => {
      input.current = node
      if (typeof ref === 'function') return ref(node)
      if (ref) ref.current = node
    },
    [ref],
  )
  return {ref: keep, measure}
}
