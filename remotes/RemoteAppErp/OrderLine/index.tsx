import {PageBody, PageWrapper} from '@tamo/common'
import {useLoad} from '@tamo/core/requests'
import {useState} from 'react'
import type {RemoteScreenProps} from '../../types'
import {firstGoods, type Goods, goodsPath} from './api'
import {LineForm} from './LineForm'

/** One line of an order, to fill in and send. It begins with the first of the goods. */
export default function OrderLine({navigation}: RemoteScreenProps) {
  const first = useLoad(firstGoods)
  const [chosen, setChosen] = useState<Goods>()

  const chooseGoods = () =>
    navigation.navigate('pageSelector', {
      mode: 'large',
      title: '选择商品',
      url: goodsPath,
      formater: {labelKey: 'name'},
      onSelect: ([goods]: Goods[]) => goods && setChosen(goods),
    })

  return (
    <PageWrapper title="订货明细" theme="light-content">
      <PageBody load={first} empty="没有可订的商品">
        {([usual]) => {
          const goods = chosen ?? usual
          return <LineForm key={goods.id} goods={goods} onChooseGoods={chooseGoods} />
        }}
      </PageBody>
    </PageWrapper>
  )
}
