export {ApproveQuantity, Price, Quantity, Ratio} from './fields'
export type {OrderLineForm, UnitOption} from './types'
export {Unit} from './Unit'
export {useBatchChange} from './useBatchChange'
