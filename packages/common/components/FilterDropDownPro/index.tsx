import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Panel, type PanelProps} from '../FilterDropDown/Panel'
import {TamoFilterBox} from '../TamoFilterBox'
import {TamoFilterStore, type TamoFilterStoreProps} from '../TamoFilterStore'

/** With `backRoute` its entries are chosen on a screen of their own; without, among those that the model holds. */
type FilterPanelItem = Pick<
  TamoFilterStoreProps,
  'backRoute' | 'selectRoute' | 'isHasAuth' | 'postParams' | 'postUrl'
> & {
  title: string
  config: TamoFilterStoreProps['params'] & Pick<TamoFilterStoreProps, 'useH5' | 'cacheKey'>
}

type FilterDropDownProProps = PanelProps & {data?: GivenList<FilterPanelItem>; model: object}

/** A panel of filters that work on a model. It closes first, and tells of a button then. */
export function FilterDropDownPro({data, model, onReset, onConfirm, children, ...panel}: FilterDropDownProProps) {
  const afterClosing = (tell: () => void) => () => {
    panel.setIsShow(false)
    tell()
  }
  return (
    <Panel {...panel} onReset={afterClosing(onReset)} onConfirm={afterClosing(onConfirm)}>
      {entriesIn(data).map(({config, ...item}) =>
        item.backRoute ? (
          <TamoFilterStore
            key={item.title}
            {...item}
            isNew
            model={model}
            params={config}
            useH5={config.useH5}
            cacheKey={config.cacheKey}
          />
        ) : (
          <TamoFilterBox key={item.title} isNew title={item.title} model={model} params={config} />
        ),
      )}
      {children}
    </Panel>
  )
}
