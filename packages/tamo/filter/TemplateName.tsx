/*
 * Draws the name input of a template with a "default" checkbox at the far end of its label. They
 * are two separate form items, one nested in the label of the other, so each keeps its value under
 * its own key. The surrounding form collects both.
 */
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {TamoCheckbox} from '../checkbox'
import {TamoForm} from '../form'
import {TamoInput, type TamoInputProps} from '../input'
import {TamoText} from '../text'

export type TemplateNameProps = {
  name?: string
  label?: string
  placeholder?: string
  /**
   * When false, the checkbox's form item is not mounted, so this component adds no `default_name`
   * field to the form.
   */
  show_default?: boolean
  default_name?: string
  default_label?: string
}

/** The two fields that every template has. */
export function TemplateName({
  name = 'template_name',
  label = '模版名称',
  placeholder = '请输入模版名称',
  show_default = true,
  default_name = 'is_default',
  default_label = '设为默认',
}: TemplateNameProps) {
  // `noStyle` gives the checkbox its binding without a second row inside the label.
  const heading = (
    <View style={styles.heading}>
      <TamoText font_size_5 numberOfLines={1} style={styles.label}>
        {label}
      </TamoText>
      {show_default && (
        <TamoForm.Item name={default_name} noStyle>
          <TamoCheckbox label={default_label} />
        </TamoForm.Item>
      )}
    </View>
  )
  // The item hands value, handlers and id to its direct child. That is why the frame is a
  // component that passes them on: a bare `View` here would keep them from the input.
  return (
    <TamoForm.Item name={name} label={heading} layout="vertical" hasFeedback={false} divider={false} style={styles.row}>
      <FramedInput placeholder={placeholder} />
    </TamoForm.Item>
  )
}

/** The frame goes around the clear control too. */
const FramedInput = (input: TamoInputProps) => (
  <View style={styles.frame}>
    <TamoInput {...input} />
  </View>
)

const styles = StyleSheet.create({
  row: {paddingBottom: 0},
  heading: {width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  label: {flexShrink: 1},
  frame: {
    marginTop: normalize(8),
    padding: normalize(12),
    borderWidth: 1,
    borderColor: colors.lineGrey,
    borderRadius: TOKEN.border_radius_s,
    backgroundColor: '#fff',
  },
})
