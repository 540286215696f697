/*
 * Gives components values of the wrong type and checks what reaches the native views. Each case is
 * shown as a floating element, compared by sees, and closed again. The clipboard is checked last,
 * through a native module that keeps what it is given.
 */
import assert from 'node:assert/strict'
import type * as React from 'react'
import type * as Clipboard from '../../packages/phone/clipboard'
import type * as Floating from '../../packages/theme/floating'
import {sees} from './edgeToEdge'
import type {RoomOf} from './rooms'

const copied: unknown[] = []

/**
 * Keeps the value as it comes, without making a string of it, so that the check at the end can
 * tell 2024 from '2024'.
 */
export const valueModules = {RNCClipboard: {setString: (text: unknown) => copied.push(text)}}

/** What applications are given by services, they hand on to Android, which insists on its own types. */
export async function tryValues(roomOf: RoomOf) {
  const {createElement} = await roomOf<typeof React>('react')
  const views = await roomOf<Record<'Image' | 'ScrollView' | 'Text' | 'TextInput' | 'View', string>>('react-native')
  const {Switch} = await roomOf<Record<'Switch', string>>('@tamo/common/components/Switch')
  const {floating} = await roomOf<typeof Floating>('@tamo/theme/floating')
  const {clipboard} = await roomOf<typeof Clipboard>('@tamo/phone/clipboard')

  // Each case has the component, the props given and the props expected at the native view. The
  // latter are flat: fontSize '20' inside style is expected as 20 beside maxLength, which went in
  // as '11'. The same '50%' of borderRadius becomes 9999 for an Image but stays for a View.
  const cases: [string, object, Record<string, unknown>][] = [
    [
      views.TextInput,
      {placeholder: 2024, editable: 0, maxLength: '11', accessibilityHint: null, style: {fontSize: '20'}},
      {placeholder: '2024', editable: false, maxLength: 11, accessibilityHint: null, fontSize: 20},
    ],
    [
      views.ScrollView,
      {accessibilityLabel: 2025, scrollEnabled: 0, accessibilityState: {disabled: 1, checked: 'mixed', selected: null}},
      {accessibilityLabel: '2025', scrollEnabled: false, accessibilityState: {disabled: true, checked: 'mixed'}},
    ],
    [Switch, {value: 1, disabled: 1}, {on: true, enabled: false, accessibilityState: {disabled: true}}],
    [
      views.Text,
      {testID: 2026, numberOfLines: '2', style: {fontSize: false}},
      {testID: '2026', numberOfLines: 2, fontSize: null},
    ],
    [
      views.Image,
      {source: {uri: ['1.png']}, style: {opacity: '0.5', borderTopWidth: 'thin', borderRadius: '50%'}},
      {source: [{uri: null, width: 0, height: 0}], opacity: 0.5, borderTopWidth: null, borderRadius: 9999},
    ],
    [views.View, {style: {elevation: '3', borderRadius: '50%'}}, {elevation: 3, borderRadius: '50%'}],
  ]
  for (const [view, given, taken] of cases) {
    // The id is what closes the element again, before the next case is shown.
    const id = floating.show(createElement(view, given)) as string
    await sees(taken)
    floating.close(id)
  }

  clipboard.copy(2024 as never)
  // The whole list is compared, so anything copied earlier in the run would fail here too.
  assert.deepEqual(copied, ['2024'])
}
