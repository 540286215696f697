import {CardNew, List, PageWrapper} from '@tamo/common'
import {TamoTabs, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import type {RemoteScreenProps} from '../../types'
import {findReceipts, type ReceiptRow} from './api'

// Another record of parameters begins the list anew, so each tab has one of its own.
const tabs = [
  {key: 'all', title: '全部', params: {}},
  {key: 'waiting', title: '待收货', params: {state: 'WAITING'}},
  {key: 'received', title: '已收货', params: {state: 'RECEIVED'}},
]

const states = {
  WAITING: {state: 'warning', label: '待收货'},
  RECEIVED: {state: 'success', label: '已收货'},
} as const

/** What suppliers have sent to the store. What is saved in a receipt shows here when the person comes back. */
export default function PurchaseReceive({navigation}: RemoteScreenProps) {
  const [{params}, setTab] = useState(tabs[0])
  return (
    <PageWrapper title="采购收货单" theme="light-content">
      <TamoTabs data={tabs} defaultTheme={false} onPress={setTab} />
      <List<ReceiptRow>
        api={findReceipts}
        params={params}
        itemSeparatorComponent={null}
        contentContainerStyle={{paddingTop: TOKEN.space_3}}
        renderItem={({item: {fid, supplier_name, create_time, state, quantity, received}}) => (
          <CardNew
            title={fid}
            state={states[state]}
            content={[
              {label: '供应商', value: supplier_name},
              {label: ['应收', '实收：'], value: [quantity, received]},
              {label: '制单时间', time: create_time},
            ]}
            onPress={() => navigation.navigate('RemoteAppErp.PurchaseReceiveDetail', {fid})}
          />
        )}
      />
    </PageWrapper>
  )
}
