import {useState} from 'react'
import {useFormContext} from 'react-hook-form'
import {SingleModel, type SingleModelProps} from '../SingleModel'
import {isRatio} from './entries'
import {lineOf, write} from './form'
import {afterPresentUnit, afterUnit, afterWarehouseUnit} from './recalculation'
import type {Figure, GoodsUnits} from './types'
import {unitOptions} from './unitOptions'

type UnitProps = Omit<SingleModelProps<string>, 'data' | 'initValue' | 'handelOk'> & {
  item?: GoodsUnits | null
  /** The line's own unit, that of its present quantity, or with any other word that of a warehouse's stock. */
  unitType?: 'unit' | 'present' | (string & {})
  /** Is not told the unit of the present quantity. */
  setUnit?: (unit: string) => void
}

/** Its units and its first choice stay as they were when it first showed: other goods need another `key`. */
export function Unit({item, unitType = 'unit', setUnit, ...props}: UnitProps) {
  const form = useFormContext()
  const [options] = useState(() => unitOptions(item ?? {}))
  const [first] = useState<string>(
    () => (unitType !== 'unit' && form.getValues('present_unit')) || form.getValues('unit'),
  )
  // For a unit that came without a ratio: back in it, the line must not keep the ratio of the one between.
  const [lastRatios] = useState(() => new Map<unknown, Figure>())

  function change(_: string, unit: string) {
    const line = lineOf(form)
    lastRatios.set(line.present_unit, line.present_ratio).set(line.unit, line.ratio)
    const given = options.find(({name}) => name === unit)?.ratio
    const chosen = {name: unit, ratio: isRatio(given) ? given : lastRatios.get(unit)}
    const tellAfter = (field: string) => (written: string) => written === field && setUnit?.(unit)
    // Where the same unit is confirmed, the figures are only worked out anew.
    const shouldDirty = unit !== line[unitType === 'present' ? 'present_unit' : 'unit']
    if (unitType === 'unit') write(form, afterUnit(line, chosen), {shouldDirty, written: tellAfter('price')})
    else if (unitType === 'present') write(form, afterPresentUnit(line, chosen), {shouldDirty})
    else write(form, afterWarehouseUnit(line, chosen), {shouldDirty, written: tellAfter('unit')})
  }

  return <SingleModel accessibilityLabel="单位" {...props} data={options} initValue={first} handelOk={change} />
}
