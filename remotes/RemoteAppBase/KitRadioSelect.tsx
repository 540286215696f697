/*
 * Shows TamoRadioSelect in four setups: remote with many choices, remote with one, fixed options
 * with local search, and fixed options opened from the page. The remote ones share a request
 * function that fetches colleagues by page and keyword, while the fixed ones share an array. Each
 * select is controlled by its own state, so a change in one leaves the others alone.
 */
import {countedPage, dataOf, ErpHttp, type PageResult} from '@tamo/core/requests'
import {TamoButton, TamoRadioSelect, TamoText} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {longName} from '../storeOptions'
import {Sample, SamplePage} from './Sample'

type Colleague = {id: number; name: string}

/**
 * Translates between two shapes: the select's page, pageSize and keyword become the service's
 * body, and the counted rows go back as data beside total. There is no catch, so a failed request
 * rejects to whoever called.
 */
async function findColleagues({page, pageSize, keyword}: {page: number; pageSize: number; keyword: string}) {
  const body = {page_number: page, page_size: pageSize, keyword}
  const reply = ErpHttp.post<PageResult<Colleague>>('/erp-mdm/qel.erp.user.page', body, {callerTells: true})
  const {rows, total} = countedPage(await dataOf(reply), page)
  return {total, data: rows}
}

/**
 * Colleagues carry name and id, hence the mapping in fieldName. The fixed reasons already use
 * label and id, and pass no mapping.
 */
const colleagues = {request: findColleagues, fieldName: {label: 'name', value: 'id'}, pagination: {pageSize: 20}}
/**
 * The index serves as id, from 0 to 4. The initial ticks 0 and 4 are therefore 临期 and the long
 * name, and the initial reason 1 is 破损.
 */
const reasons = ['临期', '破损', '送错商品', 'POS 重复下单', longName].map((label, id) => ({id, label}))

export default function KitRadioSelect() {
  // Keeps the records beside the ids, because the line below the select is built from records
  // while its length check uses ids. A record may be undefined, hence the optional read of its id.
  const [copied, setCopied] = useState<{ids: number[]; records: (Colleague | undefined)[]}>({ids: [], records: []})
  // A single choice is still held as an array, and stays undefined until someone is chosen.
  const [buyer, setBuyer] = useState<number[]>()
  const [ticked, setTicked] = useState([0, 4])
  const [reason, setReason] = useState([1])
  const handle = useRef<{setVisible(visible: boolean): void}>(null)
  return (
    <SamplePage title="长列表选择">
      <Sample name="多选" note="从服务分页取得 1,000 位同事" stacked>
        <TamoRadioSelect
          {...colleagues}
          value={copied.ids}
          onChange={(ids: number[], records: (Colleague | undefined)[]) => setCopied({ids, records})}
          placeholder="选择抄送同事"
          popupHeaderConfig={{title: '抄送同事'}}
        />
        <TamoText grey_45 font_size_2 numberOfLines={2}>
          {copied.ids.length ? `工号：${copied.records.map(record => record?.id).join('、')}` : '还没有选择'}
        </TamoText>
      </Sample>
      <Sample name="单选" stacked>
        <TamoRadioSelect
          {...colleagues}
          multiple={false}
          value={buyer}
          onChange={setBuyer}
          placeholder="选择采购员"
          popupHeaderConfig={{title: '采购员'}}
        />
      </Sample>
      <Sample name="固定的选项" note="在本地搜索" stacked>
        <TamoRadioSelect
          dataSource={reasons}
          value={ticked}
          onChange={setTicked}
          popupHeaderConfig={{title: '退货原因'}}
        />
      </Sample>
      <Sample name="没有搜索栏，由页面打开" stacked>
        <TamoRadioSelect
          ref={handle}
          multiple={false}
          dataSource={reasons}
          searchProps={false}
          value={reason}
          onChange={setReason}
          popupHeaderConfig={{title: '主要原因'}}
        />
        <TamoButton square type="ghost" onPress={() => handle.current?.setVisible(true)}>
          打开
        </TamoButton>
      </Sample>
    </SamplePage>
  )
}
