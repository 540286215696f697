import {afterQuantity} from '@tamo/common/components/OrderLine/recalculation'
import {safeMath} from '@tamo/core/numbers'
import type {Goods, Line} from './api'

/** What a line says before anybody has entered anything. */
export const firstLine = ({id, unit, ratio, price, basic_price, basic_purchase_price, tax_rate}: Goods): Line => ({
  item_id: id,
  unit,
  ratio: ratio || 1,
  price: price ?? '',
  quantity: 1,
  ...afterQuantity({price, ratio}, 'quantity', 1),
  basic_price,
  basic_purchase_price,
  purchase_price: safeMath.multiply(basic_purchase_price, ratio || 1),
  tax_rate,
  memo: '',
})
