/*
 * Checks how a category relates to the chosen one, and which counts it shows for a filled cart.
 * The second test goes through the real store, which it fills before rendering and resets at the
 * end.
 */
import {useSelectStore} from '@tamo/core/stores'
import {act, render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {NodeTextNew} from './index'
import {relationTo} from './relation'

const dairy = {id: 1, parent_id: 0, level: 1, ids: [1, 11, 12]}
const milk = {id: 11, parent_id: 1, level: 2, ids: [11]}
const yoghurt = {id: 12, parent_id: 1, level: 2}
const fruit = {id: 2, parent_id: 0, level: 1}

// The last column follows the order dairy, milk, yoghurt, fruit.
test.each([
  ['nothing', {}, ['other', 'other', 'other', 'other']],
  ['a top-level category', dairy, ['head', 'near', 'near', 'other']],
  ['a category below it', milk, ['head', 'chosen', 'near', 'other']],
])('with %s chosen', (_, chosen, relations) => {
  expect([dairy, milk, yoghurt, fruit].map(node => relationTo(chosen, node))).toEqual(relations)
})

test('a category tells how many goods were picked of it and of those below', () => {
  const {setAddList, setCatalogId, setItemCount, resetModel} = useSelectStore.getState()
  // Lines count, not quantities: dairy shows 2, though the first two lines add up to 3. The second
  // is found by `item_category_id`, while a quantity of 0 and a deleted line are left out.
  setAddList([
    {id: 1, category_id: 11, quantity: 2},
    {id: 2, category_id: '', item_category_id: 12, quantity: 1},
    {id: 3, category_id: 11, quantity: 0},
    {id: 4, category_id: 11, quantity: 1, _delete: true},
  ])
  setCatalogId([-5])
  setItemCount(40)
  const {container} = render(
    <>
      <NodeTextNew name="乳品" itemCount={0} nodeData={dairy} />
      <NodeTextNew name="牛奶" itemCount={null} nodeData={milk} />
      <NodeTextNew name="常购" nodeData={{id: -5, level: 1}} />
    </>,
  )
  // Milk has a picked line too, but below the top level that is a dot without text.
  expect(container.textContent).toBe('乳品 (0)2牛奶常购 (40)')
  act(resetModel)
  expect(container.textContent).toBe('乳品 (0)牛奶常购')
})
