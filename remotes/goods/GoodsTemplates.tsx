/*
 * Shows a row of named templates beside a popup in which a new one is put together. Only the
 * templates are kept here: what the filter holds comes in as conditions, and each choice goes out
 * through onChoose. A chip is therefore chosen whenever its template equals the conditions,
 * whoever set them.
 */
import {TamoButton, TamoFilterTemplate, TOKEN} from '@tamo/tamo'
import {type ComponentRef, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {type Conditions, GoodsConditions} from './GoodsConditions'

type GoodsTemplatesProps = {conditions: Conditions; onChoose: (template: Conditions) => void}

/**
 * Makes conditions comparable whatever order their keys were set in. The sorted list fixes the
 * order, and undefined values are dropped, so {max_price: '100', brand: undefined} and {max_price:
 * '100'} give the same text. The list would also filter the keys of nested objects, so values must
 * stay flat.
 */
const textOf = (conditions: Conditions) => JSON.stringify(conditions, Object.keys(conditions).sort())

/** Chips that fill the filter; a second tap empties it. New ones last as long as the page. */
export function GoodsTemplates({conditions, onChoose}: GoodsTemplatesProps) {
  // Keyed by name, so saving under a name already in use replaces that template.
  const [templates, setTemplates] = useState<Record<string, Conditions>>({百元以内: {max_price: '100'}})
  const popup = useRef<ComponentRef<typeof TamoFilterTemplate>>(null)
  // Part of the popup's key together with the text of the conditions: when either changes, the
  // popup mounts anew and reads its initial values again.
  const [saved, setSaved] = useState(0)
  // Takes the name out, so that only conditions are stored and passed on. A blank name becomes 模版
  // with the next number; named saves count too, so a nameless one after a named first is 模版2.
  function save() {
    const {template_name, ...template} = popup.current?.form.getFieldsValue() ?? {}
    setTemplates({...templates, [template_name?.trim() || `模版${saved + 1}`]: template})
    setSaved(saved + 1)
    onChoose(template)
  }

  return (
    <View style={styles.row}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {Object.entries(templates).map(([name, template]) => {
          // Compared by content, so two templates that hold the same are both shown as chosen.
          const chosen = textOf(template) === textOf(conditions)
          return (
            <TamoButton
              key={name}
              square
              size="s"
              aria-pressed={chosen}
              type={chosen ? 'ghost' : 'default'}
              style={styles.chip}
              textStyle={styles.text}
              onPress={() => onChoose(chosen ? {} : template)}
            >
              {name}
            </TamoButton>
          )
        })}
      </ScrollView>
      <View style={[styles.chip, styles.add]}>
        {/* Starts from what the filter holds. */}
        <TamoFilterTemplate
          key={`${saved} ${textOf(conditions)}`}
          ref={popup}
          formProps={{initialValues: conditions}}
          templateNameProps={{show_default: false}}
          buttonGroupProps={{onOk: save}}
        >
          <GoodsConditions />
        </TamoFilterTemplate>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: TOKEN.space_2, paddingHorizontal: TOKEN.space_4, paddingBottom: TOKEN.space_1},
  chips: {gap: TOKEN.space_2},
  chip: {maxWidth: 160, backgroundColor: '#fff'},
  text: {fontWeight: 'normal'},
  add: {justifyContent: 'center', paddingHorizontal: TOKEN.space_2, borderRadius: TOKEN.border_radius_s},
})
