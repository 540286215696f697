/*
 * Offers the inventory units in a dialog and reports the chosen one only on confirmation, with its
 * name looked up by value.
 */
import {XItemSelect} from '@tamo/common/components/XItemSelect'
import {XModal} from '@tamo/common/components/XModal'
import {useMirror} from '@tamo/tamo/held'
import {modalSelectFields} from '../selectFields'

type XFModalAdjustUnitProps = {
  value?: string | null
  /** Neither button closes the dialog by itself. */
  show?: boolean
  onCancel?: () => void
  /** Both are absent as long as no unit is chosen. */
  onConfirm?: (value: string, name: string) => void
}

const units = modalSelectFields.inventoryUnit

export function XFModalAdjustUnit({value, show, onCancel, onConfirm}: XFModalAdjustUnitProps) {
  // A `null` becomes undefined here and on cancelling, so "no unit" has a single form.
  const [chosen, choose] = useMirror(value ?? undefined)

  return (
    <XModal
      show={show}
      type="modalUnit"
      onCancel={() => {
        // Drops the unconfirmed choice, which would otherwise still be marked at the next opening.
        choose(value ?? undefined)
        onCancel?.()
      }}
      onConfirm={() => onConfirm?.(chosen as string, units.find(unit => unit.value === chosen)?.name as string)}
    >
      <XItemSelect field={units} value={chosen} onChange={choose} />
    </XModal>
  )
}
