/**
 * Makes 1500 rows of random sample data and the sortable columns that show them, once when the
 * module loads, so the values stay the same until the app starts anew.
 */
const below = (limit: number) => Math.floor(Math.random() * limit)
const either = (...texts: [string, string]) => texts[below(2)]

export const demoRows = Array.from({length: 1500}, (_, index) => ({
  id: index + 1,
  name: `test${index}`,
  price: (below(10_000) / 100).toFixed(2),
  age: below(50),
  sex: either('男', '女'),
  address: `火星人${index}`,
  on: either('true', 'false'),
  size: either('大', '小'),
  status: either('启用', '禁用'),
}))

const titles = {price: '价格', age: '年龄', sex: '性别', address: '住址', on: '开关', size: '尺寸', status: '状态'}

export const sortableColumns = Object.entries(titles).map(([code, name]) => ({code, name, features: {sortable: true}}))
