/*
 * Draws the four filters of the store list, all on one shared model. Each box is told by name, as
 * plain text in `params`, which field it shows and which setter it calls, so these names have to
 * match the store's.
 */
import {TamoFilterBox} from '@tamo/common/components/TamoFilterBox'
import {TamoFilterStore} from '@tamo/common/components/TamoFilterStore'
import {findStoreAreas, findStoreLabels} from '@tamo/core/requests/endpoints'
import {useStoreFilterStore} from '@tamo/core/stores'

export function StoreFilters() {
  // Without a selector any change of the store renders all four again, also when the list writes
  // its counters there.
  const model = useStoreFilterStore()
  return (
    <>
      <TamoFilterStore
        title="门店区域"
        model={model}
        params={{listName: 'AreaList', setListName: 'setAreaList', isMultiple: true}}
        selectRoute="ErpSelectStoreArea"
        backRoute="goBack"
        postUrl={findStoreAreas.path}
      />
      <TamoFilterStore
        title="门店标签"
        model={model}
        params={{listName: 'LabelList', setListName: 'setLabelList', isMultiple: true}}
        selectRoute="ErpSelectStoreLabel"
        backRoute="goBack"
        postUrl={findStoreLabels.path}
      />
      <TamoFilterBox
        title="经营类型"
        model={model}
        params={{listName: 'OperatingTechniques', setListName: 'setOperatingTechniques'}}
      />
      <TamoFilterBox
        title="门店状态"
        model={model}
        params={{listName: 'states', setListName: 'setStates'}}
        isMultiple
      />
    </>
  )
}
