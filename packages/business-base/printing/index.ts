import {type FoodLabelData, foodLabel} from './foodLabel'
import {printLabel} from './printLabel'

// The printer is the one that is set up, whichever type the caller names.
const printing = (record: FoodLabelData, _printType: unknown, done?: () => void) => printLabel(foodLabel(record), done)

/** Prints food labels. */
export const usePrintHook = () => [printing] as const
