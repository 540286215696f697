/*
 * Lets the user choose one store from a dropdown and reports its id. The selector in the popup
 * fetches the list through load, which also keeps it in state, because the trigger outside the
 * popup has to find the label of the chosen id.
 */
import {TamoBaseDropdownList, TamoDropdownListButton, TamoSelector, TOKEN} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {storeOptions} from '../storeOptions'

type StorePickerProps = {look: ComponentProps<typeof TamoDropdownListButton>; onChange: (id: number | string) => void}

/**
 * Stands first in the list and is the only entry until stores have been fetched. The wide type
 * lets stores with a text id or without a name join it in the same state.
 */
const all: {label: string | undefined; value: string | number} = {label: '全部门店', value: 0}

/** Made of the dropdown's parts, as its trigger stands on the header's colour. */
export function StorePicker({look, onChange}: StorePickerProps) {
  const [stores, setStores] = useState([all])
  const [chosen, setChosen] = useState(all.value)
  // The returned list serves the selector, the state serves the trigger. If the request fails, it
  // throws before the state is set, so the earlier list stays.
  async function load() {
    const found = [all, ...(await storeOptions({}))]
    setStores(found)
    return found
  }
  return (
    <TamoBaseDropdownList
      renderText={visible => (
        <TamoDropdownListButton {...look} visible={visible}>
          {stores.find(({value}) => value === chosen)?.label}
        </TamoDropdownListButton>
      )}
      popupRender={(_visible, _anchor, setVisible) => (
        <ScrollView style={styles.stores}>
          <TamoSelector
            span={12}
            option={stores}
            request={load}
            value={chosen}
            textStyle={styles.text}
            onChange={id => {
              setChosen(id)
              setVisible(false)
              onChange(id)
            }}
          />
        </ScrollView>
      )}
    />
  )
}

const styles = StyleSheet.create({
  stores: {maxHeight: 320, paddingHorizontal: TOKEN.space_4},
  text: {fontSize: TOKEN.font_size_2, fontWeight: 'normal'},
})
