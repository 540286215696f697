/*
 * Generates the goods, their two levels of categories and, on request, the batches in stock. The
 * digits of an index choose kind, name, size and brand, and prices follow from these; a few odd
 * records are then laid over the regular ones. Batches aren't stored but worked out again from a
 * record and the time given, so the same input gives the same batches. Creation dates count back
 * from the moment of import.
 */
import {dayjs} from '@tamo/core/dates/dayjs'

/**
 * One row of the table below. made() picks from names and sizes by position, so a row needs ten
 * names and five sizes, parted by single spaces; a shorter row would put "undefined" into the
 * names of goods.
 */
type Kind = {
  /** The category at the top, and the one below it. */
  group: string
  category: string
  names: string
  sizes: string
  /** The basic unit, then a small and a large pack with the basic units in each. */
  units: [basic: string, small: string, inSmall: number, large: string, inLarge: number]
  /** Of the smallest size of the cheapest brand, in fen. */
  price: number
  /**
   * Zero is a real rate, that of fruit, and differs from the missing rate of one odd record. Test
   * for undefined, not for a falsy value.
   */
  taxRate: number
  /** Days. */
  shelfLife: number
}

// biome-ignore format: a table
const kinds: Kind[] = [
  {group: '饮料', category: '茶饮', names: '乌龙茶 茉莉花茶 冰红茶 绿茶 柠檬茶 蜜桃乌龙 普洱茶 大麦茶 菊花茶 奶茶', sizes: '500ml 600ml 900ml 1L 1.5L', units: ['瓶', '提', 6, '箱', 12], price: 500, taxRate: 13, shelfLife: 270},
  {group: '饮料', category: '果汁', names: '橙汁 苹果汁 葡萄汁 椰子水 芒果汁 山楂汁 梨汁 桃汁 西柚汁 酸梅汤', sizes: '250ml 330ml 450ml 1L 2L', units: ['瓶', '提', 4, '箱', 24], price: 380, taxRate: 13, shelfLife: 180},
  {group: '乳品烘焙', category: '乳品', names: '纯牛奶 鲜牛奶 低脂奶 高钙奶 酸奶 燕麦奶 早餐奶 香蕉奶 乳酸菌 豆奶', sizes: '200ml 250ml 450ml 950ml 1L', units: ['盒', '排', 4, '箱', 16], price: 320, taxRate: 9, shelfLife: 45},
  {group: '乳品烘焙', category: '面包糕点', names: '全麦吐司 牛角包 蛋黄酥 沙琪玛 华夫饼 瑞士卷 桃酥 凤梨酥 麻薯 蒸蛋糕', sizes: '80g 150g 240g 400g 600g', units: ['袋', '组', 3, '箱', 18], price: 450, taxRate: 13, shelfLife: 30},
  {group: '休闲零食', category: '膨化饼干', names: '薯片 虾条 锅巴 米饼 苏打饼干 夹心饼干 曲奇 威化 蛋卷 爆米花', sizes: '40g 70g 104g 160g 300g', units: ['包', '组', 5, '箱', 30], price: 290, taxRate: 13, shelfLife: 240},
  {group: '休闲零食', category: '坚果蜜饯', names: '瓜子 花生 腰果 开心果 巴旦木 核桃仁 葡萄干 芒果干 话梅 红枣', sizes: '50g 100g 180g 250g 500g', units: ['袋', '盒', 10, '箱', 40], price: 590, taxRate: 9, shelfLife: 300},
  {group: '粮油调味', category: '米面杂粮', names: '大米 香米 糯米 小米 面粉 挂面 燕麦片 绿豆 红豆 玉米糁', sizes: '500g 1kg 2.5kg 5kg 10kg', units: ['袋', '捆', 2, '件', 6], price: 680, taxRate: 9, shelfLife: 365},
  {group: '粮油调味', category: '调味品', names: '生抽 老抽 陈醋 料酒 蚝油 香油 辣椒酱 豆瓣酱 番茄酱 芝麻酱', sizes: '150g 280g 500g 750g 1.2kg', units: ['瓶', '组', 2, '箱', 12], price: 620, taxRate: 13, shelfLife: 540},
  {group: '生鲜', category: '水果', names: '苹果 香梨 脐橙 蜜橘 猕猴桃 葡萄 芒果 火龙果 蓝莓 草莓', sizes: '250g 500g 750g 1kg 2kg', units: ['盒', '篮', 3, '筐', 8], price: 790, taxRate: 0, shelfLife: 14},
  {group: '日用百货', category: '清洁用品', names: '洗衣液 洗洁精 洗手液 洁厕剂 柔顺剂 消毒液 油污净 玻璃水 沐浴露 洗发水', sizes: '300ml 500ml 1L 2L 3L', units: ['瓶', '组', 2, '箱', 10], price: 890, taxRate: 13, shelfLife: 1095},
]

/**
 * 8 × 5 = 40 brands, as many as made() needs: the last index, 19,999, gives brand 39.
 */
export const brands = [...'青云金山禾丰田溪'].flatMap(first => [...'谷岭源记坊'].map(last => first + last))

export type Category = {id: number; code: string; name: string; parent_id: number; level: number}

/**
 * A Set keeps the order of first appearance, so the groups get the ids 1 to 6 in the order of the
 * table. Moving rows there renumbers groups and categories.
 */
const groups = [...new Set(kinds.map(({group}) => group))]
const groupId = (name: string) => 1 + groups.indexOf(name)
/**
 * indexOf compares by identity, so this needs the very object from the table; a copy would get
 * 100.
 */
const categoryId = (kind: Kind) => 101 + kinds.indexOf(kind)

/** Two levels, as a flat list; goods belong to the lower one. */
export const categories: Category[] = [
  ...groups.map(name => ({id: groupId(name), name, parent_id: 0, level: 1})),
  ...kinds.map(kind => ({id: categoryId(kind), name: kind.category, parent_id: groupId(kind.group), level: 2})),
].map(category => ({...category, code: String(category.id).padStart(3, '0')}))

/**
 * Appends the EAN-13 check digit. The weights 1 and 3 alternate from the left, which is right for
 * the twelve digits passed here. For 690100000001 the sum is 6 + 3 × 11 = 39, so the digit is 1.
 */
function withCheckDigit(digits: string) {
  const sum = [...digits].reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 3 : 1), 0)
  // The outer remainder turns 10 into 0 when the sum is a multiple of ten; otherwise two digits
  // would be added.
  return `${digits}${(10 - (sum % 10)) % 10}`
}

const day = 86_400_000
const dateText = (time: number) => dayjs(time).format('YYYY-MM-DD')

function made(index: number) {
  const kind = kinds[index % 10]
  // Kind changes with each index, name every 10, size every 100 and brand every 500. Index 1234 is
  // kind 4, name 3, size 2 and brand 2: 青源米饼 104g.
  const [name, size, brand] = [Math.floor(index / 10) % 10, Math.floor(index / 100) % 5, Math.floor(index / 500)]
  const [basic_unit, small, inSmall, large, inLarge] = kind.units
  // Each step in size adds 60% of the base price, each name 20 fen and each brand 10, rounded to
  // ten fen. Index 1234 gives 290 × 2.2 + 60 + 20 = 718, so 720 fen, and a large pack of 30 costs
  // 216.
  const fen = Math.round((kind.price * (1 + size * 0.6) + name * 20 + brand * 10) / 10) * 10
  const item_spec = kind.sizes.split(' ')[size]
  // Scatters the sales between 0 and 996, the same on every run. Index 1 gives 8039 % 997 = 63,
  // which is why the odd record there, priced at 1, has 63 as its money.
  const num = (index * 7919 + 120) % 997
  return {
    id: 100_001 + index,
    code: String(30_000_001 + index),
    bar_code: withCheckDigit(String(690_100_000_001 + index)),
    name: `${brands[brand]}${kind.names.split(' ')[name]} ${item_spec}`,
    item_spec,
    brand: brands[brand],
    group_id: groupId(kind.group),
    category_id: categoryId(kind),
    category_name: kind.category,
    basic_unit,
    unit: large,
    ratio: inLarge as number | undefined,
    delivery_unit: large,
    delivery_ratio: inLarge,
    purchase_unit: large,
    purchase_ratio: inLarge,
    stock_unit: basic_unit,
    stock_ratio: 1,
    wholesale_unit: small as string | undefined,
    wholesale_ratio: inSmall,
    price: (fen * inLarge) / 100,
    basic_price: (fen / 100) as number | undefined,
    basic_purchase_price: (fen * 7) / 1000,
    tax_rate: kind.taxRate as number | undefined,
    shelf_life: kind.shelfLife,
    // Packs sold, and what they brought.
    num,
    money: (fen * inLarge * num) / 100,
    state: index % 7 === 6 ? 'SOLD_OUT' : 'ON_SALE',
    create_date: dateText(Date.now() - (index % 89) * day),
  }
}

export type Goods = ReturnType<typeof made>

/** Near the top, so that they are easily found: a price that doesn't divide, and records that lack something. */
const odd: Record<number, Partial<Goods>> = {
  1: {
    name: '试饮装橙汁 50ml',
    item_spec: '50ml',
    ratio: 3,
    delivery_ratio: 3,
    purchase_ratio: 3,
    wholesale_unit: undefined,
    price: 1,
    money: 63,
    basic_price: 1 / 3,
    basic_purchase_price: 0.2,
  },
  2: {name: '新品纯牛奶 200ml', ratio: undefined, basic_price: undefined},
  3: {name: '新品全麦吐司 80g', basic_price: undefined, tax_rate: undefined},
}

/** 10 kinds × 10 names × 5 sizes × 40 brands. The first is a "箱" of 12 "瓶" at 60. */
export const goods: Goods[] = Array.from({length: 20_000}, (_, index) => ({...made(index), ...odd[index]}))

/** Of this one, 洗衣液, there are 60 batches; the second has no dates. */
const manyBatches = 9

/** Up to three, the oldest and cheapest first, none of them expired; every seventh of the goods is sold out. */
export function batchesOf({id, code, purchase_unit, purchase_ratio, price, shelf_life}: Goods, now = Date.now()) {
  // Recovers the index from the id, which works because the ids have no gaps.
  const index = id - goods[0].id
  const each = index === manyBatches ? 20 : 1
  // Index 0 gets three batches, 1 gets two and 2 gets one. Index 9 leaves the remainder 0, so it
  // has 20 × 3 = 60.
  return Array.from({length: index % 7 === 6 ? 0 : each * (3 - (index % 3))}, (_, number) => {
    // Runs from 0 to below 3 however many batches there are, so that the 60 batches spread over
    // the same range of age and cost as three would.
    const place = number / each
    const undated = index === manyBatches && number === 1
    // The oldest batch has used up about three fifths of its shelf life. With 270 days the batches
    // are 162, 108 and 54 days old; rounding up keeps whole days.
    const produced = now - Math.ceil((shelf_life * (3 - place)) / 5) * day
    const quantity = 5 + ((index * 7 + number * 13) % 60)
    // 96%, 98% and 100% of the price for places 0, 1 and 2, rounded to two decimals: a price of 60
    // gives 57.6, 58.8 and 60.
    const cost_price = Math.round(price * (96 + place * 2)) / 100
    // The batch number contains the production day even where the date fields are left undefined.
    return {
      batch_number: `${dateText(produced).replaceAll('-', '')}-${code.slice(-5)}`,
      producing_date: undated ? undefined : dateText(produced),
      expire_date: undated ? undefined : dateText(produced + shelf_life * day),
      unit: purchase_unit,
      ratio: purchase_ratio,
      quantity,
      basic_stock_quantity: quantity * purchase_ratio,
      cost_price,
      basic_price: cost_price / purchase_ratio,
    }
  })
}
