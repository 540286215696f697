/*
 * Shows a page's filter as a popup: a header, a scrolling list of field groups, and a foot with
 * reset and confirm. One form state from `useFilterForm` is shared by all of them; each group gets
 * it as a prop, with the page's navigation and focus, and enters its own field there. Closing,
 * reset and confirm go through that state, which deals with the groups before it calls the page's
 * handlers. A group may also hide the popup for a while, whatever the page's `visible` says.
 */
import {useIsFocused, useNavigation} from '@react-navigation/native'
import {TamoButton} from '@tamo/tamo/button'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {coverStringAndNodeToNode, TamoText} from '@tamo/tamo/text'
import {colors, normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {
  Children,
  cloneElement,
  Fragment,
  isValidElement,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useMemo,
  useState,
} from 'react'
import {FormProvider} from 'react-hook-form'
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {Container} from './Container'
import type {FilterFieldProps} from './field'
import {type FilterFormState, type FilterHandlers, useFilterForm} from './useFilterForm'

export type FilterInstance = Pick<FilterFormState, 'form'>

type FilterProps = FilterHandlers & {
  visible?: boolean
  title?: string
  renderMode?: string
  instanceRef?: Ref<FilterInstance>
  height?: number
  /** The field groups. They mount at the first opening, and stay. */
  children?: ReactNode
}

/** The children without the empty ones and out of their fragments. A group with another field is another group. */
const listed = (children: ReactNode, within = ''): ReactNode[] =>
  Children.toArray(children).flatMap(child => {
    // `toArray` has already dropped null, undefined and booleans, but it keeps empty strings,
    // which are dropped here. Other text and numbers stay and are drawn as text.
    if (!isValidElement<{name?: string; children?: ReactNode}>(child)) return child === '' ? [] : [child]
    // The path of keys keeps children of different fragments apart. With the name behind it, the
    // first child of a fragment at ".1" becomes ".1.0/status", and another name there mounts a new
    // group instead of passing the old one a new field.
    const place = `${within}${child.key}`
    return child.type === Fragment
      ? listed(child.props.children, place)
      : [cloneElement(child, {key: `${place}/${child.props.name}`})]
  })

export function Filter({visible, title = '筛选', renderMode, instanceRef, height, children, ...handlers}: FilterProps) {
  const formState = useFilterForm(handlers)
  // The page can reach the form through its ref, but not the reset, submit and close steps.
  useImperativeHandle(instanceRef, () => ({form: formState.form}), [formState])
  // Undefined leaves the decision to `visible`; false hides the popup even while the page holds it
  // open.
  const [forcePopupVisible, setForcePopupVisible] = useState<boolean>()
  const navigation = useNavigation()
  const isPageFocused = useIsFocused()
  const window = useWindowDimensions()
  // Without a provider the context is null, and both insets count as 0.
  const {top = 0, bottom = 0} = useContext(SafeAreaInsetsContext) ?? {}

  const groups = useMemo(() => listed(children), [children])
  // The same element is returned while nothing listed below has changed, so a resized window or
  // new handlers from the page don't render the groups again.
  const content = useMemo(() => {
    // A group's own props are spread after these, so what a caller sets on the group wins.
    const added: FilterFieldProps = {
      formState,
      popupVisible: visible,
      forcePopupVisible,
      setForcePopupVisible,
      navigation,
      isPageFocused,
    }
    return (
      <FormProvider {...formState.form}>
        <Header title={title} onClose={formState.handleClose} />
        <ScrollView
          contentContainerStyle={styles.body}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {groups.map((group, place) =>
            isValidElement<object>(group) ? (
              cloneElement(group, {...added, ...group.props})
            ) : (
              <View key={place}>{coverStringAndNodeToNode(group)}</View>
            ),
          )}
        </ScrollView>
        <Footer {...formState} />
      </FormProvider>
    )
    // The last changes when a field does that a group watches.
  }, [title, groups, formState, visible, forcePopupVisible, navigation, isPageFocused, formState.form.formState])

  // Three or more groups take nearly the whole window: at a height of 800 with insets of 40 and 20
  // that is 800 - 80 - 40 - 20 = 660.
  const usualHeight = groups.length > 2 ? window.height - 80 - top - bottom : normalize(440)
  return (
    <Container visible={forcePopupVisible ?? visible} onClose={formState.handleClose} renderMode={renderMode}>
      <View style={[styles.page, {height: height ?? usualHeight}]}>{content}</View>
    </Container>
  )
}

const Header = ({title, onClose}: {title: string; onClose: () => void}) => (
  <View style={styles.header}>
    <TamoText font_size_6 semiBold numberOfLines={1} style={styles.title}>
      {title}
    </TamoText>
    <Pressable accessibilityRole="button" accessibilityLabel="关闭" hitSlop={14} onPress={onClose}>
      <TamoIconfont name="quxiao" size={normalize(16)} color={colors.textGrey} />
    </Pressable>
  </View>
)

/**
 * Confirming runs the form's validation first; if that fails, `handleSubmit` isn't called and the
 * popup stays open. The values the form passes on are ignored, since `handleSubmit` reads them
 * itself once the groups have written theirs.
 */
const Footer = ({form, handleReset, handleSubmit}: FilterFormState) => (
  <View style={styles.footer}>
    <View style={styles.half}>
      <TamoButton square style={[styles.button, styles.reset]} onPress={handleReset}>
        重置
      </TamoButton>
    </View>
    <View style={styles.half}>
      <TamoButton square type="primary" style={styles.button} onPress={() => form.handleSubmit(handleSubmit)()}>
        确定
      </TamoButton>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: {flexShrink: 1},
  header: {flexDirection: 'row', alignItems: 'center', padding: TOKEN.space_4},
  title: {flex: 1, marginLeft: 16, textAlign: 'center'},
  body: {gap: TOKEN.space_6, paddingHorizontal: TOKEN.space_4, paddingVertical: TOKEN.space_2},
  footer: {flexDirection: 'row', gap: TOKEN.space_3, paddingHorizontal: TOKEN.space_4, paddingVertical: TOKEN.space_3},
  half: {flex: 1},
  button: {height: 44},
  reset: {borderColor: colors.lineGrey, backgroundColor: colors.white},
})
