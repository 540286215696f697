/*
 * Serves every selection route with one component: the route's name picks a factory from
 * selections, the params feed it, and the result is shown as a tap list or a tick list. Both lists
 * finish through the same leave, which carries the answer back to the caller.
 */
import {KeyboardSpacer} from '@tamo/common/components/KeyboardSpacer'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {useOpening, useProRoute} from '@tamo/core/hooks'
import {returnTo} from '@tamo/core/navigation'
import type {SelectRouteParams} from '@tamo/core/selection'
import {useLayoutEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ownTitles, type SelectionRoute} from './routes'
import {selections} from './selections'
import {TapList} from './TapList'
import {TickList} from './TickList'
import type {Leave, Selection} from './types'

type OpenedProps = {name: SelectionRoute; params: SelectRouteParams}

const headers: {[Route in SelectionRoute]?: string} = ownTitles

function Opened({name, params}: OpenedProps) {
  const page = useProRoute()
  const {navigation} = page
  // Made once per mount, so changed params alone don't reach it; a new key from SelectionScreen
  // mounts a fresh Opened.
  const [selection] = useState<Selection>(() => selections[name](params))
  const {title} = selection
  // A layout effect runs before painting, so the former title doesn't flash.
  useLayoutEffect(() => {
    if (title) navigation.setOptions({title})
  }, [title])

  const leave: Leave = answer => {
    // A second tap, while the screen slides away, would close its caller too.
    if (!navigation.isFocused()) return
    // Worked out only after the focus check, so a late tap doesn't run it. Without a result no
    // backRoute is passed on.
    const result = answer()
    returnTo(page, result && params.backRoute, result)
  }
  const list = {params, leave}
  const body = selection.tapped ? (
    <TapList {...list} selection={selection} />
  ) : (
    <TickList {...list} selection={selection} />
  )
  const header = headers[name]
  if (header) return <PageWrapper title={header}>{body}</PageWrapper>
  return (
    <View style={styles.page}>
      {body}
      <KeyboardSpacer />
    </View>
  )
}

/** Every selection screen: its route tells what it lists and what goes back. */
export function SelectionScreen() {
  const {name, params} = useProRoute<SelectRouteParams>().route
  return <Opened key={useOpening(params)} name={name as SelectionRoute} params={params ?? {}} />
}

const styles = StyleSheet.create({page: {flex: 1}})
