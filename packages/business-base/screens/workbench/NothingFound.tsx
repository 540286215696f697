/*
 * Tells that a search matched nothing and suggests another keyword.
 */
import {EmptyBox} from '@tamo/tamo/empty-box'

export const NothingFound = () => (
  <EmptyBox tips="搜索无结果，换个关键词吧" contentStyle={{height: 'auto', marginTop: 120}} />
)
