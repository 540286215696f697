import {GoodsPage} from '../goods/GoodsPage'
import {ThemeSwitch} from './Sample'

/** The library's list page with everything that it can hold. */
export default function KitListPage() {
  return <GoodsPage title="商品档案" footer={<ThemeSwitch />} />
}
