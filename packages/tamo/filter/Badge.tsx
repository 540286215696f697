import {normalize} from '@tamo/theme/foundation'
import type {FormInstance} from 'rc-field-form'
import {type ComponentProps, useLayoutEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {TamoBadgeCommon} from '../badge'
import {idOf} from '../form/fieldId'
import {TamoIconfontNew} from '../iconfont'

export type BadgeProps = ComponentProps<typeof TamoBadgeCommon>

const isSet = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null)

/** By field, not by entry: the record that holds a field named by a path is there while the field is empty, too. */
function countSet(form: FormInstance) {
  const names = new Set<string>()
  form.getFieldsValue({
    filter: ({name}) => {
      if (isSet(form.getFieldValue(name))) names.add(idOf(name))
      return false
    },
  })
  return names.size
}

/** Counts the fields that are set, at first and whenever the filter closes. */
export function Badge({form, visible, badgeProps}: {form: FormInstance; visible: boolean; badgeProps?: BadgeProps}) {
  const [count, setCount] = useState(0)
  useLayoutEffect(() => {
    setCount(visible ? 0 : countSet(form))
  }, [form, visible])
  return (
    <View style={styles.badge}>
      {count ? <TamoBadgeCommon count={count} {...badgeProps} /> : <TamoIconfontNew aria-hidden name="shaixuan" />}
    </View>
  )
}

const styles = StyleSheet.create({badge: {marginLeft: normalize(2)}})
