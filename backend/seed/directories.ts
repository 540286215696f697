/*
 * Generates long directories of stores, companies, clients and colleagues at import, the same on
 * every run. An index goes through a row builder, and nameAt turns it into a name by picking words
 * from lists. Ids are a fixed base plus the index, so the order of rows decides them.
 */
import {stores as staffed} from './people'

const size = 3000

export const cities =
  '深圳 广州 东莞 佛山 珠海 惠州 长沙 武汉 南昌 福州 厦门 南宁 成都 重庆 杭州 南京 合肥 郑州 西安 昆明'.split(' ')
const streets =
  '人民路 解放路 中山路 建设路 和平路 文化路 滨江路 学府路 迎宾路 新华路 朝阳路 环城路 青年路 站前路 花园路'.split(' ')
const sites = '广场 社区 市场 公园 大厦 新村 步行街 地铁站 东口 西口'.split(' ')
export const brands = '华艺 鼎盛 宏图 雅筑 匠心 远景 恒美 博雅 新锐 嘉禾 金石 瑞丰 天成 合众 启明'.split(' ')
const trades = '装饰 装饰工程 建筑装饰 空间设计 装修 建设 装潢 展示工程 装饰设计 营造'.split(' ')
const surnames = [...'王李张刘陈杨黄赵吴周徐孙马朱胡郭何林罗郑']
const firstSyllables = [...'建晓志文海秀国丽俊雅永春嘉思振']
const lastSyllables = [...'华明强芳军英杰敏涛婷']

/** Another choice of one word from each list for every index. */
export function nameAt(index: number, ...lists: string[][]) {
  // Works like a number whose digits have the lengths of the lists as bases, the first list
  // changing fastest. Index 65 with 20 cities and 15 streets gives 65 % 20 = 5, 惠州, then 3 % 15 =
  // 3, 建设路. Names repeat once the index passes the product of the lengths; 20 × 15 × 10 is just
  // the 3,000 of size.
  let rest = index
  return lists
    .map(words => {
      const word = words[rest % words.length]
      rest = Math.floor(rest / words.length)
      return word
    })
    .join('')
}

export const many = <Row>(length: number, row: (index: number) => Row) => Array.from({length}, (_, index) => row(index))

/** The first ones are those of the demo people. 45 lie at an airport: "机场" finds two pages and a bit. */
export const stores = many(size, index => ({
  id: 2001 + index,
  store_code: String(10_001 + index),
  store_name: `${nameAt(index, cities, streets, index % 66 === 65 ? ['机场'] : sites)}店`,
  enable_delivery_center: false,
  ...Object.values(staffed).at(index),
}))

export const decorationCompanies = many(size, index => ({
  id: 6001 + index,
  name: `${nameAt(index, cities, brands, trades)}有限公司`,
}))

/** Some have left nothing but their number. */
export const clients = many(size, index => ({
  id: 10_001 + index,
  name: index % 500 === 6 ? null : nameAt(index, surnames, firstSyllables, lastSyllables),
  phone: String(13_700_000_001 + index),
  type: ['NORMAL', 'INTENT', 'NORMAL', 'INVALID'][index % 4],
}))

const jobs = '店长 采购员 收银员 理货员 督导 仓管员 会计'.split(' ')
const userTypes = ['USER', 'USER', 'SUPPLIER', 'USER', 'CLIENT', 'HEADQUARTERS']

/**
 * The factor 467 shares no divisor with 3,000, so the 1,000 names differ and neighbours don't
 * follow the order of the clients. They are spread over the first 200 stores, five to a store.
 */
export const colleagues = many(1000, index => ({
  id: 30_001 + index,
  name: nameAt((index * 467) % size, surnames, firstSyllables, lastSyllables),
  description: `${stores[index % 200].store_name} · ${jobs[index % jobs.length]}`,
  user_type: userTypes[index % userTypes.length],
}))
