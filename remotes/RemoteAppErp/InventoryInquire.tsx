import {GoodsPage} from '../goods/GoodsPage'
import {GoodsRow} from '../goods/GoodsRow'

export default function InventoryInquire() {
  return (
    <GoodsPage
      title="库存查询"
      renderRow={goods => (
        <GoodsRow item={goods} figures={goods.stock ? `库存 ${goods.stock} ${goods.unit ?? ''}` : '无库存'} />
      )}
    />
  )
}
