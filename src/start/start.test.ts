/*
 * Turns screenshots off, mounts the start hook once and expects the permission to read true
 * straight afterwards, without waiting.
 */
import {screenshotsAllowed} from '@tamo/phone/screenshot/allowed.web'
import {renderHook} from '@testing-library/react'
import {expect, test} from 'vitest'
import {useStart} from '.'

test('screenshots that a web page forbade before the scripts started anew are allowed again', () => {
  screenshotsAllowed.set(false)
  renderHook(useStart)
  expect(screenshotsAllowed.get()).toBe(true)
})
