/*
 * Renders dots against the shared store and counts the views that remain as entries are marked
 * seen. The store outlives a test, so the first one empties it before the second compares the
 * whole list.
 */
import {act, render} from '@testing-library/react'
import {createRef} from 'react'
import {expect, test} from 'vitest'
import {FeatureHintIcon} from '../FeatureHintIcon'
import {redDotStore, TamoRed} from './index'

test('a dot whose key comes late goes once its feature is seen', () => {
  const {container, rerender} = render(<TamoRed redParams={{}} />)
  rerender(<TamoRed redParams={{key: 'late'}} />)
  expect(container.childElementCount).toBe(1)
  const {redList, changeItem} = redDotStore.getState()
  act(() =>
    changeItem(
      redList.findIndex(({key}) => key === 'late'),
      true,
    ),
  )
  expect(container.childElementCount).toBe(0)
  act(() => redDotStore.getState().setRedList([]))
})

test('dots show until their feature is seen, and tabs until all of theirs are', () => {
  const {container} = render(
    <>
      <TamoRed redParams={{key: 'push', tabKey: 'device'}} />
      <TamoRed redParams={{key: 'push', tabKey: 'other'}} />
      <TamoRed redParams={{key: 'voice', tabKey: 'device'}} />
      <TamoRed redParams={{tabKey: 'device'}} isTab />
      <TamoRed redParams={{tabKey: 'other'}} isTab />
    </>,
  )
  const {redList, changeItem} = redDotStore.getState()
  expect(redList).toEqual([
    {key: 'push', tabKey: 'device', isClick: false},
    {key: 'voice', tabKey: 'device', isClick: false},
  ])
  // Three feature dots and the device tab show. The second push was not added because its key was
  // already there, so no entry carries the tab "other" and that tab has no dot: 3 + 1 + 0 = 4.
  expect(container.childElementCount).toBe(4)

  const hint = createRef<{onClick: () => void}>()
  render(<FeatureHintIcon ref={hint} showProps={{type: 'tips', key: 'push', desc: '新订单会推送到手机'}} />)
  act(() => hint.current?.onClick())
  expect(container.childElementCount).toBe(2)
  // Index 1 is voice, the last unseen entry of the device tab, so its own dot and the tab's go
  // together.
  act(() => changeItem(1, true))
  expect(container.childElementCount).toBe(0)
})
