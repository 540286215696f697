/*
 * Gives controls flags that are not booleans and checks that they cope. The first table reads the
 * state a control announces on the page, and the second only asks that drawing does not fail. The
 * casts to `never` get such values past the types.
 */
import {TamoButton} from '@tamo/tamo/button'
import {TamoDepartmentPicker} from '@tamo/tamo/department-picker'
import {CheckPress} from '@tamo/theme/check-press'
import {render} from '@testing-library/react'
import type {ReactElement} from 'react'
import {expect, test} from 'vitest'
import {Button} from './Button'
import {ProList} from './ProList'
import {XButton} from './XButton'

// Applications also give the text of an error, a service's 0, or a record.
test.each<[string, string, (flag: never) => ReactElement]>([
  ['Button', 'disabled', flag => <Button title="提交" disabled={flag} />],
  ['XButton', 'disabled', flag => <XButton title="提交" isDisabled={flag} />],
  ['TamoButton', 'disabled', flag => <TamoButton disabled={flag}>提交</TamoButton>],
  ['CheckPress', 'disabled', flag => <CheckPress disabled={flag} />],
  ['CheckPress', 'checked', flag => <CheckPress checked={flag} />],
])('%s hands only booleans on as "%s"', (_, state, control) => {
  // Three truthy values, then two falsy ones.
  const told = [1, '请输入数量', {}, 0, ''].map(flag => {
    const {container} = render(control(flag as never))
    // A missing attribute counts as false. A flag passed on unchanged would show up as its own
    // text, such as "1", instead of "true".
    return container.querySelector('[role]')?.getAttribute(`aria-${state}`) ?? 'false'
  })
  expect(told).toEqual(['true', 'true', 'true', 'false', 'false'])
})

// One flag is truthy and one falsy, as either kind of number may arrive.
test.each([
  ['a list', <ProList key="" request={async () => []} manual={1 as never} />],
  ['a picker', <TamoDepartmentPicker key="" modalVisible={0 as never} onOk={() => {}} />],
])('%s is drawn with a number for a flag', (_, control) => {
  expect(() => render(control)).not.toThrow()
})
