/*
 * Shows the filter widgets for order and picking lists, both directly on a page and inside a
 * drop-down panel. One state object, `chosen`, holds the value of each bound widget under its
 * display label, and `none` is both its starting value and what the reset actions put back.
 * `bound` and `picked` turn a label into the `value` and `onChange` props of a widget. They differ
 * in which callback argument they store, so the choice between them depends on the widget. The
 * text at the top is rebuilt from `chosen` on each render.
 */
import {FilterDropDown, XText} from '@tamo/common'
import {
  XFFilterBuyer,
  XFFilterCommodity,
  XFFilterDetailPickingStatus,
  XFFilterHouse,
  XFFilterPickingStatus,
  XFFilterPlatoonStatus,
  XFFilterStore,
  XFFilterTimeRange,
  XFFilterVerificationStatus,
} from '@tamo/common/widgets'
import {TamoButton} from '@tamo/tamo'
import {useState} from 'react'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * Each field is optional, so `{}` stands for nothing picked.
 */
type Party = {id?: number | string; name?: string; store_name?: string}

/**
 * The casts widen the inferred types: without them `null` and '' would not admit the numbers that
 * are stored later. The keys double as the labels printed on the page. Updates copy this object
 * and never change it, which is what lets it serve again for a reset.
 */
const none = {
  调出门店: {} as Party,
  调入门店: {} as Party,
  仓库: {} as Party,
  采购员: {} as Party,
  采购经理: {} as Party,
  商品: {} as Party,
  多家门店: [] as Party[],
  多个商品: [] as Party[],
  多个仓库: [] as Party[],
  多名采购员: [] as Party[],
  时间: null as number | null,
  拣货: '' as string | number,
  明细拣货: '' as string | number,
  排车: '' as string | number,
  核验: '' as string | number,
}

/**
 * Wrapping and flattening lets single values and lists take the same path. `[{name: 'A'},
 * {store_name: 'B'}]` gives 'A、B', while `{}`, null, '' and an empty list leave nothing to join
 * and give '不限'. A numeric 0 is filtered out as well.
 */
const textOf = (value: unknown) =>
  [value]
    .flat()
    .map(entry => (entry && typeof entry === 'object' ? ((entry as Party).name ?? (entry as Party).store_name) : entry))
    .filter(Boolean)
    .join('、') || '不限'

/** The filters of order and picking lists: records that are picked on a screen of their own, and fixed choices. */
export default function KitFilterBlocks({navigation, route}: RemoteScreenProps) {
  const [chosen, setChosen] = useState(none)
  const [open, setOpen] = useState(false)
  // The navigation props that the buyer, house and commodity filters need, with this screen's own
  // route name as the place to come back to.
  const page = {navigation, route, backRoute: route.name}

  const bound = <Name extends keyof typeof none>(name: Name) => ({
    value: chosen[name],
    // The updater form builds on the latest state, so two widgets that report before the next
    // render do not overwrite each other's entry.
    onChange: (value: (typeof none)[Name]) => setChosen(now => ({...now, [name]: value})),
  })
  /** The record comes after its id. */
  const picked = <Name extends keyof typeof none>(name: Name) => {
    // Takes the value and setter from `bound` and changes only which argument is kept: the first
    // is ignored and the second is stored. Where a widget passes the value first, as `onInit` is
    // wired for 多家门店, `bound` is used directly.
    const {value, onChange} = bound(name)
    return {value, onChange: (_: unknown, record: (typeof none)[Name]) => onChange(record)}
  }

  return (
    <>
      <SamplePage title="单据筛选">
        <Sample name="页面收到的条件" stacked>
          <XText size12 font777 numberOfLines={8}>
            {Object.entries(chosen)
              .map(([name, value]) => `${name}：${textOf(value)}`)
              .join('　')}
          </XText>
          <TamoButton size="s" onPress={() => setChosen(none)}>
            重置
          </TamoButton>
          <TamoButton size="s" type="primary" onPress={() => setOpen(true)}>
            打开面板
          </TamoButton>
        </Sample>
        <Sample name="单选" stacked>
          <XFFilterStore title="调出门店" {...picked('调出门店')} />
          <XFFilterStore title="调入门店" field="into" storeRoute="SelectApplicationStore" {...picked('调入门店')} />
          <XFFilterStore disabled title="不可修改" value={{id: 1, name: '深圳南山科技园店'}} />
          <XFFilterHouse {...page} {...picked('仓库')} />
          <XFFilterBuyer {...page} {...picked('采购员')} />
          <XFFilterBuyer {...page} title="采购经理" roleType="BUYER_MANAGER" {...picked('采购经理')} />
          <XFFilterCommodity {...page} {...picked('商品')} />
        </Sample>
        <Sample name="固定选项" stacked>
          <XFFilterTimeRange value={chosen.时间} onChange={(_, days) => bound('时间').onChange(days)} />
          <XFFilterPickingStatus {...bound('拣货')} />
          <XFFilterDetailPickingStatus title="明细拣货状态" {...bound('明细拣货')} />
          <XFFilterPlatoonStatus {...bound('排车')} />
          <XFFilterVerificationStatus {...bound('核验')} />
        </Sample>
      </SamplePage>
      <FilterDropDown isShow={open} setIsShow={setOpen} isReset onReset={() => setChosen(none)}>
        <XFFilterStore
          isMultiple
          title="多家门店"
          field="several"
          {...picked('多家门店')}
          onInit={bound('多家门店').onChange}
        />
        <XFFilterCommodity isMultiple {...page} {...picked('多个商品')} />
        <XFFilterHouse isMultiple {...page} {...picked('多个仓库')} />
        <XFFilterBuyer isMultiple {...page} {...picked('多名采购员')} />
      </FilterDropDown>
    </>
  )
}
