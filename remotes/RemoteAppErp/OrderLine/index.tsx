import {PageBody, PageWrapper} from '@tamo/common'
import {returnTo} from '@tamo/core/navigation'
import {useLoad} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {useState} from 'react'
import type {RemoteScreenProps} from '../../types'
import {firstGoods, type Goods, goodsPath, type Line, saveLine, withRatio} from './api'
import {LineForm} from './LineForm'

/** The line of an order that is to be changed, and the route that gets it back. */
type Opened = {line?: Line & {goods: Goods}; backRoute?: string}

const HOUR = 3_600_000

/** Of lines whose answer got lost: they may have arrived, and whoever sends one again within the hour means the same. */
const unanswered = new Map<string, {request: string; since: number}>()

async function save(line: Line) {
  const {id, store} = authModel.state.userInfos
  const key = [id, store?.id, line.item_id].join()
  const lost = unanswered.get(key)
  const request = lost && Math.abs(Date.now() - lost.since) < HOUR ? lost.request : String(Math.random())
  // What is sent while this one is out is another line.
  unanswered.delete(key)
  try {
    await saveLine(line, request)
  } catch (failure) {
    unanswered.set(key, {request, since: Date.now()})
    throw failure
  }
}

/** One line of an order, to fill in and send. Without an order it begins with the first of the goods. */
export default function OrderLine({navigation, route}: RemoteScreenProps) {
  const {line, backRoute}: Opened = route.params ?? {}
  const first = useLoad(firstGoods, undefined, {enabled: !line})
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
      {line ? (
        <LineForm
          goods={line.goods}
          line={line}
          onEntered={entered => returnTo({navigation, route}, backRoute, {line: entered})}
        />
      ) : (
        <PageBody load={first} empty="没有可订的商品">
          {([usual]) => {
            const goods = withRatio(chosen ?? usual)
            return <LineForm key={goods.id} goods={goods} onChooseGoods={chooseGoods} onEntered={save} />
          }}
        </PageBody>
      )}
    </PageWrapper>
  )
}
