/*
 * Offers a global function that times confirming 1,000 lines twice in an emptied cart.
 */
import {useSelectStore} from '@tamo/core/stores'
import {reduceTotal} from '@tamo/core/utilities'

const lines = Array.from({length: 1000}, (_, id) => ({
  id,
  item_id: 5000 + id,
  quantity: 1.1,
  money: 2.35,
  item_type: 'COMPONENT',
  make_bill_item_id: 'box',
}))

function time(step: () => void) {
  const began = performance.now()
  step()
  return performance.now() - began
}

// The order matters: the second confirmation meets lines that the first has put in.
Object.assign(globalThis, {
  trial() {
    const {resetModel, onConfirm} = useSelectStore.getState()
    resetModel()
    const times = {
      fresh: time(() => onConfirm(lines)),
      again: time(() => onConfirm(lines)),
      // The yardstick: what any cart has to do.
      sum: time(() => reduceTotal(lines)),
    }
    // The second confirmation must not add up: 1,000 × 1.1 stays 1100.
    if (useSelectStore.getState().total !== 1100) throw new Error('The cart has lost goods')
    return times
  },
})
