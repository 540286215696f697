/*
 * Tries the quantity field XFChangeUnit with a table of settings, and the two dialogs for a unit
 * and a date. Each entry of the table becomes a Quantity, which keeps its own value, so the fields
 * don't affect each other. The page itself keeps the results of the dialogs and shows them in the
 * note above the buttons.
 */
import {XText} from '@tamo/common'
import {XFChangeUnit, XFModalAdjustUnit, XFModalSelectDate} from '@tamo/common/widgets'
import {TamoButton} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {Sample, SamplePage} from './Sample'

/**
 * onChange is left out because Quantity supplies it.
 */
type Line = Omit<ComponentProps<typeof XFChangeUnit>, 'onChange'>

const fewUnits = ['千克', '箱', '袋']

/**
 * The key is both the caption and the React key. The entry with a hundred units runs from "1
 * 斤装周转箱" to "100 斤装周转箱", as place starts at 0.
 */
const lines: Record<string, Line> = {
  数量: {value: 12.5, unit: '箱', units: fewUnits},
  没有单位: {value: 0, units: fewUnits},
  整数: {value: 8, unit: '袋', units: fewUnits, rule: 'positiveInteger'},
  一百个单位: {value: 1, units: Array.from({length: 100}, (_, place) => `${place + 1} 斤装周转箱`)},
  单位固定: {value: 3, unit: '二十四瓶装纸箱', unitReadonly: true},
  后缀: {value: 30, suffix: '天'},
  只读: {value: 1234567.125, unit: '千克', valueReadonly: true, unitReadonly: true},
}

/** Keeps a number, as most orders do. */
function Quantity({name, line}: {name: string; line: Line}) {
  // The line is only the starting value. Later edits replace value and unit, which are passed
  // after the spread and so win over it, while units, rule and the readonly flags stay as given.
  const [{value, unit}, setLine] = useState(line)
  return (
    <>
      <XText size12 font777>{`${name}：${value} ${unit ?? ''}`}</XText>
      <XFChangeUnit
        {...line}
        value={value}
        unit={unit}
        onChange={(text, chosen) => setLine({value: Number(text), unit: chosen})}
      />
    </>
  )
}

export default function KitUnits() {
  // One state for both dialogs, so they can't be open together.
  const [open, setOpen] = useState<'unit' | 'date'>()
  const [unit, setUnit] = useState({value: 'stock_unit', name: '库存单位'})
  const [date, setDate] = useState('')
  const close = () => setOpen(undefined)
  return (
    <SamplePage title="数量单位与日期">
      <Sample name="XFChangeUnit" stacked>
        {Object.entries(lines).map(([name, line]) => (
          <Quantity key={name} name={name} line={line} />
        ))}
      </Sample>
      <Sample name="弹窗" note={`${unit.name}，${date || '没有日期'}`}>
        <TamoButton size="s" onPress={() => setOpen('unit')}>
          调整单位
        </TamoButton>
        <TamoButton size="s" onPress={() => setOpen('date')}>
          选择日期
        </TamoButton>
      </Sample>
      <XFModalAdjustUnit
        show={open === 'unit'}
        value={unit.value}
        onCancel={close}
        onConfirm={(value = '', name = '') => {
          // Confirming a unit stores it and closes here. The date dialog's onConfirm only stores,
          // and its closing comes through onClose.
          setUnit({value, name})
          close()
        }}
      />
      <XFModalSelectDate show={open === 'date'} value={date} onConfirm={setDate} onClose={close} />
    </SamplePage>
  )
}
