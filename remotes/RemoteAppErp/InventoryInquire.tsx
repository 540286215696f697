/*
 * Lists the goods with a stock figure in each row, and a press hands the record to the detail
 * screen. A stock of 0 reads 无库存, just like an absent one.
 */
import {GoodsPage} from '../goods/GoodsPage'
import {GoodsRow} from '../goods/GoodsRow'
import type {RemoteScreenProps} from '../types'

export default function InventoryInquire({navigation}: RemoteScreenProps) {
  return (
    <GoodsPage
      title="库存查询"
      renderRow={goods => (
        <GoodsRow
          item={goods}
          figures={goods.stock ? `库存 ${goods.stock} ${goods.unit ?? ''}` : '无库存'}
          onPress={() => navigation.navigate('RemoteAppErp.ProductFileInquiryDetail', {goods})}
        />
      )}
    />
  )
}
