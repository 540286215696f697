/*
 * Shows a button that opens a popup with a form: the template's name on top, the owner's fields in
 * a scrolling part below, then the buttons. One form instance serves the fields, the buttons and
 * the owner's ref, while `visible` is local state that `open` and `close` switch. Closing changes
 * that state only and leaves the form's values as they are.
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type ComponentProps, type ReactNode, useImperativeHandle, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {TamoForm} from '../form'
import {TamoPopup} from '../popup'
import {TamoText} from '../text'
import {FilterForm} from './FilterForm'
import {FormButtons} from './FormButtons'
import {TemplateName, type TemplateNameProps} from './TemplateName'
import type {FilterFormProps} from './types'

type TamoFilterTemplateProps = Omit<ComponentProps<typeof TamoPopup>, 'visible' | 'style' | 'onPressOverlay'> &
  FilterFormProps & {
    /** The trigger's text. */
    name?: string
    /**
     * Falls back to `name`, which has to be destructured before it for the default to see it.
     */
    popupTitle?: ReactNode
    templateNameProps?: TemplateNameProps
  }

/** Asks for a filter template. Keeping it is up to the owner, who reads the form at "保存模版". */
export function TamoFilterTemplate({
  name = '添加筛选模版',
  popupTitle = name,
  templateNameProps,
  formProps,
  children,
  buttonGroupProps,
  footer,
  onClose,
  ref,
  ...popup
}: TamoFilterTemplateProps) {
  const [form] = TamoForm.useForm(formProps?.form)
  const [visible, setVisible] = useState(false)
  const open = () => setVisible(true)
  const close = () => setVisible(false)
  // `close` alone does not call the owner's `onClose`; the popup's own request to close comes
  // through here, so that the owner hears of it.
  const goBack = () => {
    close()
    onClose?.()
  }
  useImperativeHandle(ref, () => ({form, open, close}))
  // The scrolling part gets what is left after 300: a window of 800 gives 500, and one below 300
  // gives 0 instead of a negative height.
  const {height} = useWindowDimensions()

  const cancel = (
    <Pressable role="button" hitSlop={12} onPress={close}>
      <TamoText>取消</TamoText>
    </Pressable>
  )
  // The owner's popup props may replace `role`, but `visible` and the closing handlers come after
  // the spread, so the state here stays in charge. A `footer` of the owner's takes the place of
  // `FormButtons`, and `buttonGroupProps` then goes unused.
  return (
    <>
      <Pressable role="button" aria-expanded={visible} hitSlop={8} onPress={open}>
        <TamoText numberOfLines={1}>{name}</TamoText>
      </Pressable>
      <TamoPopup
        role="dialog"
        {...popup}
        visible={visible}
        style={styles.popup}
        onPressOverlay={close}
        onClose={goBack}
      >
        <TamoPopup.Header title={popupTitle} leftExtra={cancel} onClose={close} />
        <FilterForm {...formProps} form={form}>
          <TemplateName {...templateNameProps} />
          <ScrollView style={{height: Math.max(height - 300, 0)}} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        </FilterForm>
        {footer !== undefined ? (
          footer
        ) : (
          <View style={styles.footer}>
            <FormButtons form={form} given={buttonGroupProps} okText="保存模版" close={close} />
          </View>
        )}
        <TamoPopup.KeyboardShim />
      </TamoPopup>
    </>
  )
}

const styles = StyleSheet.create({
  popup: {borderTopLeftRadius: TOKEN.border_radius_s, borderTopRightRadius: TOKEN.border_radius_s},
  // The buttons bring the inset at the sides.
  footer: {paddingVertical: normalize(12)},
})
