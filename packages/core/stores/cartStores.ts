/*
 * Creates the two published cart stores from the shared cart state and operations, each with its
 * own extra fields and merge rules. Picking and confirming take different rules: what a picked
 * line hands over beyond quantity and money, a confirmed one may leave as it is in the cart. Each
 * start function is used twice, called for the first state and handed to `personal`, so that the
 * next person begins with fresh values.
 */
import {safeMath} from '@tamo/core/numbers'
import {personal} from '@tamo/core/session'
import {entriesIn, type GivenList, type GivenRecord, type GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {copying, type Merge} from './cart'
import {cartOperations, cartStart, picking} from './cartState'
import {combine} from './combine'
import {publish} from './registry'
import {setters} from './setters'

const newerFields = () => ({
  cartShow: false,
  unitId: '' as string | number,
  unitList: [] as GivenValue[],
  unitShow: false,
})

/**
 * `isRefresh` and the two caches stand apart from `newerFields` because their operations do more
 * than replace the field.
 */
const newerStart = () => ({
  ...cartStart(),
  ...newerFields(),
  isRefresh: false as false | number,
  cacheUnit: {} as GivenRecord,
  cachePrice: {} as GivenRecord,
})

/** The goods that a person is picking. */
export const useSelectStore = publish(
  'deprecatedNewSelectGoodsStore',
  personal(
    create(
      combine(newerStart(), (set, get) => ({
        ...cartOperations(
          set,
          get,
          copying('quantity', 'money', 'sale_money', 'memo', 'price', 'unit', 'ratio'),
          copying('quantity', 'money', 'sale_money'),
        ),
        ...setters(newerFields(), set),
        // Stores the time so that each later refresh is a change of value to subscribers, which
        // setting true again would not be.
        setIsRefresh: () => set({isRefresh: Date.now()}),
        setCacheUnit: (key: string | number, unit: unknown) => set({cacheUnit: {...get().cacheUnit, [key]: unit}}),
        setCachePrice: (key: string | number, price: unknown) => set({cachePrice: {...get().cachePrice, [key]: price}}),
        // Empties what was noted by key; the picked lines and totals stay.
        clearCache: () => set({cacheQuantity: {}, cacheUnit: {}, cachePrice: {}}),
      })),
    ),
    newerStart,
  ),
)

/**
 * Leaves the limit out, since `pickedFromStock` works it out from the incoming line: a limit of
 * 0.3 and a quantity of 0.1 leave 0.2.
 */
const copyPicked = copying('quantity', 'money', 'memo')

/** The limit of a picked line is what the stock has left after it. */
const pickedFromStock: Merge = (held, line) => ({
  ...copyPicked(held, line),
  stock_upper_limit:
    line.stock_upper_limit == null ? null : safeMath.add(line.stock_upper_limit, -Number(line.quantity)),
})

const olderStart = () => ({...cartStart(), customDeliveryList: [] as GivenValue[], filterShowZeroCountCatalog: false})

/** The same for the older pages of the remote applications, which watch the stock. */
export const useStockSelectStore = publish(
  'deprecatedSelectGoodsStore',
  personal(
    create(
      combine(olderStart(), (set, get) => ({
        ...cartOperations(set, get, pickedFromStock, copying('quantity', 'money')),
        computeTotalBatch: picking(set, get, pickedFromStock),
        // Entries may be plain texts, so they are not restricted to records as the store areas
        // are.
        setCustomDeliveryList: (list: GivenList<GivenValue>) => set({customDeliveryList: [...entriesIn(list)]}),
        setFilterShowZeroCountCatalog: (filterShowZeroCountCatalog: boolean) => set({filterShowZeroCountCatalog}),
        clearCache: () => set({cacheQuantity: {}}),
      })),
    ),
    olderStart,
  ),
)
