/*
 * Lists the goods without extra figures; a press hands the row's whole record to the detail
 * screen, which loads nothing itself.
 */
import {GoodsPage} from '../goods/GoodsPage'
import {GoodsRow} from '../goods/GoodsRow'
import type {RemoteScreenProps} from '../types'

export default function ProductFileInquiry({navigation}: RemoteScreenProps) {
  return (
    <GoodsPage
      title="商品档案"
      renderRow={goods => (
        <GoodsRow item={goods} onPress={() => navigation.navigate('RemoteAppErp.ProductFileInquiryDetail', {goods})} />
      )}
    />
  )
}
