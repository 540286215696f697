import {useRoute} from '@react-navigation/native'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {useMenuEntry} from '@tamo/common/config/remoteRoute'
import {textIn} from '@tamo/core/utilities'
import type {ReactNode} from 'react'

/** Title and way back for what stands in the place of an application, which would have drawn its own. */
export function ApplicationFrame({children}: {children: ReactNode}) {
  const route = useRoute()
  const {name} = useMenuEntry(route)
  return <PageWrapper title={name || textIn((route.params as {title?: unknown})?.title)}>{children}</PageWrapper>
}
