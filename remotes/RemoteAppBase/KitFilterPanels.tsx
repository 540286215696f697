/*
 * Demonstrates two filter panels that keep what is being edited apart from what the page has
 * received. The first panel edits a react-hook-form form, and the second edits the `areas` and
 * `kinds` states. Confirming copies the edits into `conditions` or `scope`, and the summary on the
 * page reads only those two. Resetting clears the edits and the confirmed copy together.
 */
import {
  FilterButtonGroup,
  FilterDate,
  FilterDropDown,
  FilterDropDownPro,
  FilterPage,
  FilterSpace,
  FilterTags,
  XText,
} from '@tamo/common'
import {useState} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

type Labelled = {label?: string; active?: boolean}

/**
 * The label also serves as the key, so labels in one list must differ.
 */
const tags = (...labels: string[]) => labels.map(label => ({key: label, label}))
const presets = tags('今日', '昨日', '近七天', '本周', '本月', '上月')
const states = tags('待审核', '已审核', '已作废')
const deliveries = tags('统配', '直送', '自提', '供应商送到区域仓以后再由仓库越库转运到门店')

/**
 * Used both as the form's default values and as the first confirmed state, so the page and the
 * form agree before anything is touched. Urgency is the one condition that starts with a choice.
 */
const noConditions = {
  date: {} as {value?: string[]},
  state: {} as Labelled,
  deliveries: [] as Labelled[],
  stores: [] as {name?: string}[],
  urgency: {key: '普通', label: '普通'},
}

/**
 * `!place` is true only for index 0, so '不限' starts active. `place || ''` turns that 0 into an
 * empty string, giving the values '', 1 and 2.
 */
const noScope = {
  areas: [] as Labelled[],
  kinds: ['不限', '直营', '加盟'].map((label, place) => ({label, active: !place, value: place || ''})),
}

/**
 * `listName` and `setListName` are looked up by name: they must match the keys of the `model`
 * object passed to `FilterDropDownPro`, so rename them in both places.
 */
const scopeFilters = [
  {
    title: '门店区域',
    backRoute: 'goBack',
    selectRoute: 'ErpSelectStoreArea',
    config: {listName: 'areas', setListName: 'setAreas', isMultiple: true},
  },
  {title: '经营类型', config: {listName: 'kinds', setListName: 'setKinds'}},
]

const labels = (list: Labelled[]) => list.map(({label}) => label).join('、')

export default function KitFilterPanels() {
  const form = useForm({defaultValues: noConditions})
  const [areas, setAreas] = useState(noScope.areas)
  const [kinds, setKinds] = useState(noScope.kinds)
  // A single value names the open panel, so the two can't be open at once; undefined means both
  // are closed.
  const [open, setOpen] = useState<'conditions' | 'scope'>()
  const [conditions, setConditions] = useState(noConditions)
  const [scope, setScope] = useState(noScope)

  // Passed as `setIsShow` to both panels. It ignores its argument, so the panels can only close
  // themselves, and opening is left to the bar.
  const close = () => setOpen(undefined)
  // Copies the whole form, including the urgency tags that sit outside the panel. The panel's
  // confirm and the button group on the page therefore do the same thing.
  const confirm = () => setConditions(form.getValues())
  function reset() {
    form.reset()
    setConditions(noConditions)
  }
  // Both layers have to be put back: the two lists being edited and the confirmed `scope`. Leaving
  // out the last call would keep the old conditions on the page.
  function resetScope() {
    setAreas(noScope.areas)
    setKinds(noScope.kinds)
    setScope(noScope)
  }

  // `kinds` holds all three choices with a flag on each, so it is filtered by `active` first,
  // while `areas` is joined as it is. Empty or undefined texts are shown as '不限'.
  const received = {
    时间范围: conditions.date.value?.join(' 至 '),
    单据状态: conditions.state.label,
    配送方式: labels(conditions.deliveries),
    门店: conditions.stores.map(({name}) => name).join('、'),
    紧急程度: conditions.urgency.label,
    门店区域: labels(scope.areas),
    经营类型: labels(scope.kinds.filter(({active}) => active)),
  }

  return (
    <FormProvider {...form}>
      <SamplePage title="条件查询">
        <View style={styles.bar}>
          <FilterSpace
            leftText="单据条件"
            rightText="门店范围"
            onLeftPress={() => setOpen('conditions')}
            onRightPress={() => setOpen('scope')}
          />
        </View>
        <Sample name="页面收到的条件" stacked>
          {Object.entries(received).map(([name, text]) => (
            <XText key={name} size12 font777 numberOfLines={3}>
              {name}：{text || '不限'}
            </XText>
          ))}
        </Sample>
        <Sample name="不在面板里" stacked>
          <FilterTags name="urgency" title="紧急程度" data={tags('普通', '加急')} radio buttonSize="small" />
          <FilterButtonGroup onReset={reset} onConfirm={confirm} />
        </Sample>
      </SamplePage>
      <FilterDropDown isShow={open === 'conditions'} setIsShow={close} isReset onReset={reset} onConfirm={confirm}>
        <FilterDate name="date" data={presets} />
        <FilterTags name="state" title="单据状态" data={states} />
        <FilterTags name="deliveries" title="配送方式" data={deliveries} multiple isAll />
        <FilterPage
          name="stores"
          title="门店"
          mode="large"
          url="/erp-mdm/qel.erp.store.short.page"
          formater={{labelKey: 'name'}}
          multiple
        />
      </FilterDropDown>
      <FilterDropDownPro
        isShow={open === 'scope'}
        setIsShow={close}
        theme="light-content"
        data={scopeFilters}
        model={{areas, setAreas, kinds, setKinds}}
        onReset={resetScope}
        onConfirm={() => setScope({areas, kinds})}
      />
    </FormProvider>
  )
}

// The bar brings margins of its own.
const styles = StyleSheet.create({bar: {marginTop: -8, marginHorizontal: -8}})
