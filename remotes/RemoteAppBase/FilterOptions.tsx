/*
 * Lets a person pick suppliers from a fixed list and hands the picks back to the screen that
 * opened it. The opener passes `selected` and `onSelect` as route parameters; the ticks live here
 * as ids until the button confirms them. Leaving without that button reports nothing.
 */
import {Card} from '@tamo/common/components/Filter'
import {toggled} from '@tamo/core/choices'
import {TamoButton} from '@tamo/tamo'
import {useState} from 'react'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

type Supplier = {id: number; label: string}

/**
 * The id of a supplier is its place in this list, so a new order changes the ids.
 */
const suppliers = [
  '华南果业',
  '鲜达乳品',
  '嘉禾粮油',
  '克孜勒苏柯尔克孜自治州天山南麓特色干果种植与加工农民专业合作社联合社',
].map((label, id) => ({id, label}))

/** A selection screen of an application's own, as a `GenericChoice` opens it. */
export default function FilterOptions({navigation, route}: RemoteScreenProps) {
  const {selected = [], onSelect} = (route.params ?? {}) as {
    selected?: Supplier[]
    onSelect?: (picks: Supplier[]) => void
  }
  // Read only when the screen is first drawn; a later change of `selected` doesn't move the ticks.
  const [picks, setPicks] = useState(selected.map(({id}) => id))
  // The answer follows the order of the list, not of the taps: picks `[2, 0]` give suppliers 0 and
  // 2. An id that is not in the list is left out.
  const confirm = () => {
    onSelect?.(suppliers.filter(({id}) => picks.includes(id)))
    navigation.goBack()
  }
  return (
    <SamplePage title="选择供应商">
      <Sample name="供应商" stacked>
        {suppliers.map(({id, label}) => (
          <Card key={id} label={label} selected={picks.includes(id)} onPress={() => setPicks(toggled(picks, id))} />
        ))}
      </Sample>
      <TamoButton type="primary" onPress={confirm}>
        选好了
      </TamoButton>
    </SamplePage>
  )
}
