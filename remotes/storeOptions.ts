/*
 * Supplies options for selectors, either from given labels or from a request for one page of up to
 * 100 stores. The sample searches are inputs for storeOptions that differ in keyword and in the
 * trouble they call up.
 */
import {Failure} from '@tamo/core/requests'
import {getNewStore} from '@tamo/core/requests/endpoints'
import {entriesIn} from '@tamo/theme/entries'

type Search = {keyword?: string; trouble?: 'late' | 'refused'}

export const searches = {
  '100 家': {},
  没有: {keyword: '月球'},
  很慢: {keyword: '深圳', trouble: 'late'},
  失败: {trouble: 'refused'},
} satisfies Record<string, Search>

/** For the controls that fetch their options themselves. */
export async function storeOptions({trouble, keyword}: Search) {
  // A refused search throws before anything is requested; a late one waits 3000 ms and then asks
  // as usual.
  if (trouble === 'refused') throw new Failure('门店资料正在维护，请稍后再试')
  if (trouble === 'late') await new Promise(resolve => setTimeout(resolve, 3000))
  const {content} = await getNewStore.data({keyword, page_number: 0, page_size: 100})
  return entriesIn(content).map(store => ({label: store.store_name, value: store.id}))
}

export const optionsOf = (...labels: string[]) => labels.map(label => ({label, value: label}))

export const longName = '上海市黄浦区人民大道地下商业街东侧旗舰店（二十四小时营业）'
