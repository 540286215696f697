import {useRoute} from '@react-navigation/native'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {textIn} from '@tamo/core/utilities'
import type {ReactNode} from 'react'

/** Title and way back for what stands in the place of an application, which would have drawn its own. */
export function ApplicationFrame({children}: {children: ReactNode}) {
  const {name, params} = useRoute()
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const entry = Object.values(menu)
    .flat()
    .find(({route}) => route === name)
  return <PageWrapper title={entry?.name ?? textIn((params as {title?: unknown})?.title)}>{children}</PageWrapper>
}
