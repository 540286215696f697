import {useAfterInteractions} from '@tamo/core/hooks'
import type {ReactNode} from 'react'
import {XLoading} from '../XLoading'

/** Lets a screen open before its heavy content is drawn. */
export const LazyLoad = ({children}: {children?: ReactNode}) =>
  useAfterInteractions() ? children : <XLoading loading />
