/*
 * Builds a tree from a flat list, with rows that read their name from `useNodesContext`, and
 * checks which rows are left after a fold and after a change of the list.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {generatedTreeData, Tree, TreeNode, useNodesContext} from '../..'

const regions = [
  {id: 1, name: '华南'},
  {id: 2, name: '广东', parent_id: 1},
  {id: 3, name: '深圳', parent_id: 2},
  {id: 4, name: '华东'},
]

test('a group folds what lies in it, and a row of its own knows its node', () => {
  const Label = () => `${useNodesContext().node.name}区`
  const tree = (list = regions) => (
    <Tree data={generatedTreeData(list)}>
      <TreeNode>
        <Label />
      </TreeNode>
    </Tree>
  )
  const {rerender} = render(tree())
  const shown = () => regions.flatMap(({name}) => (screen.queryAllByText(`${name}区`).length ? name : []))
  expect(shown()).toEqual(['华南', '广东', '深圳', '华东'])
  fireEvent.click(screen.getByRole('button', {name: '广东区', expanded: true}))
  expect(shown()).toEqual(['华南', '广东', '华东'])
  // It stays folded, wherever it comes to stand.
  rerender(tree([{id: 5, name: '华北'}, {id: 6, name: '北京', parent_id: 5}, ...regions]))
  // The two new nodes stand first, so a fold remembered by position would now hit another row.
  // They are missing here because `shown` asks only for the names in `regions`.
  expect(shown()).toEqual(['华南', '广东', '华东'])
})
