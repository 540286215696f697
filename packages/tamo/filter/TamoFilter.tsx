import {normalize, TOKEN} from '@tamo/theme/foundation'
import type {FormInstance} from 'rc-field-form'
import {type ComponentProps, type ReactNode, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {type DropdownAnchor, TamoBaseDropdownList} from '../dropdown'
import {TamoForm} from '../form'
import {Undrawn} from '../form/Undrawn'
import {coverStringAndNodeToNode, TamoText} from '../text'
import {Badge, type BadgeProps} from './Badge'
import {FilterForm} from './FilterForm'
import {FormButtons} from './FormButtons'
import type {FilterFormProps} from './types'

type TamoFilterProps = Omit<ComponentProps<typeof TamoBaseDropdownList>, 'renderText' | 'popupRender' | 'ref'> &
  FilterFormProps & {
    name?: string
    badgeProps?: BadgeProps
    /** Stands in the place of the name and the badge. */
    renderText?: (form: FormInstance, visible: boolean, setVisible: (visible: boolean) => void) => ReactNode
    /** Stands in the place of the form and the buttons. */
    popupRender?: (visible: boolean, anchor: DropdownAnchor) => ReactNode
    /** Of the fields' area. */
    contentHeight?: number
    /** False: the fields' area is as high as they are. */
    useScroll?: boolean
  }

/** A form behind a trigger. Its values can be read and set while it is closed too. */
export function TamoFilter({
  name = '筛选',
  badgeProps,
  renderText,
  popupRender,
  formProps,
  children,
  buttonGroupProps,
  footer,
  contentHeight,
  useScroll = true,
  contentStyle = styles.content,
  onPressOverlay: _onPressOverlay,
  ref,
  ...list
}: TamoFilterProps) {
  const [form] = TamoForm.useForm(formProps?.form)
  const dropdown = useRef<{show(): void; hide(): void}>(null)
  const close = () => dropdown.current?.hide()
  useImperativeHandle(ref, () => ({form, open: () => dropdown.current?.show(), close}))
  const [drawn, setDrawn] = useState(false)
  const {height} = useWindowDimensions()

  const trigger = (visible: boolean, setVisible: (visible: boolean) => void) => (
    <>
      {/* Fields leave the form with the panel. These stand in until it is there and from when it starts to go. */}
      {!(visible && drawn) && !popupRender && (
        <FilterForm {...formProps} form={form}>
          <Undrawn>{children}</Undrawn>
        </FilterForm>
      )}
      {renderText ? (
        <OwnTrigger render={() => renderText(form, visible, setVisible)} />
      ) : (
        <>
          <TamoText numberOfLines={1} style={styles.name}>
            {name}
          </TamoText>
          <Badge form={form} visible={visible} badgeProps={badgeProps} />
        </>
      )}
    </>
  )

  const panel = (_visible: boolean, {targetPageY, targetHeight}: DropdownAnchor) => {
    // The panel opens upwards where there is more room.
    const room = Math.max(height - targetPageY - targetHeight, targetPageY)
    return (
      <FilterForm {...formProps} form={form}>
        <ScrollView
          style={useScroll && {height: contentHeight || Math.max(room - 200, leastHeight)}}
          contentContainerStyle={styles.fields}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
        <Presence onChange={setDrawn} />
        {footer !== undefined ? (
          footer
        ) : (
          <View style={styles.footer}>
            <FormButtons form={form} given={buttonGroupProps} okText="确定" {...buttonLooks} close={close} />
          </View>
        )}
      </FilterForm>
    )
  }

  return (
    <TamoBaseDropdownList
      {...list}
      ref={dropdown}
      contentStyle={contentStyle}
      renderText={trigger}
      popupRender={(visible, anchor) => (popupRender ?? panel)(visible, anchor)}
    />
  )
}

/** Drawn after the form, so that it knows the initial values, and once more when the fields have joined that. */
function OwnTrigger({render}: {render: () => ReactNode}) {
  const [, setJoined] = useState(false)
  useLayoutEffect(() => setJoined(true), [])
  return <View style={styles.own}>{coverStringAndNodeToNode(render())}</View>
}

function Presence({onChange}: {onChange: (present: boolean) => void}) {
  useLayoutEffect(() => {
    onChange(true)
    return () => onChange(false)
  }, [onChange])
  return null
}

/** For a field above a keyboard. */
const leastHeight = normalize(120)

const styles = StyleSheet.create({
  name: {flexShrink: 1, fontSize: normalize(14)},
  own: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1},
  content: {borderBottomLeftRadius: TOKEN.border_radius_l, borderBottomRightRadius: TOKEN.border_radius_l},
  fields: {paddingHorizontal: normalize(4), paddingTop: normalize(6)},
  footer: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#E5E6EB', paddingVertical: normalize(12)},
  reset: {backgroundColor: '#fff', borderColor: '#e5e6eb'},
  buttonText: {fontSize: normalize(16), fontWeight: 'normal'},
})

const buttonLooks = {
  resetLook: {style: styles.reset, textStyle: styles.buttonText},
  okLook: {textStyle: styles.buttonText},
}
