import {type FoodLabelData, foodLabel} from './foodLabel'
import {useBlueHook} from './useBlueHook'

/** Prints food labels, on the printer that is set up whichever type the caller names. `done` hears of a printed one. */
export function usePrintHook() {
  const {printItem} = useBlueHook()
  const printing = (record: FoodLabelData, _printType: unknown, done?: () => void) =>
    printItem(record, '', foodLabel, undefined, done)
  return [printing] as const
}
