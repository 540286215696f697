/*
 * Lays a dialog over the cascader with a row for each selected node, where rows can be unticked
 * and ticked again. The ticks live in a draft, `kept`, apart from the `values` of the parent.
 * Confirming hands the whole draft to `onConfirm` and then closes; the mask and the close button
 * go through `close` alone, which leaves the parent's selection as it was.
 */
import {toggled} from '@tamo/core/choices'
import {pathsWhere, type TreeValue} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import {CheckPress} from '@tamo/theme/check-press'
import {swallowSecondTap} from '@tamo/theme/floating'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useContext, useMemo} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {TamoButton} from '../button'
import {handleRenderIcon} from '../checkbox/handleRenderIcon'
import {useMirror, useSteps} from '../held'
import {TamoIconfont} from '../iconfont'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {type CascaderOption, labelsOf} from './options'
import {cascaderStyles as styles} from './styles'

type SelectedItemsProps = {
  tree: CascaderOption[]
  values: TreeValue[]
  /**
   * Gets the complete list that remains, not the values that were removed.
   */
  onConfirm: (values: TreeValue[]) => void
  onClose: () => void
}

/** Lists what is selected. What is unticked here counts only with its own "确定". */
export function SelectedItems({tree, values, onConfirm, onClose}: SelectedItemsProps) {
  const {Theme} = useLocale({})
  const insets = useContext(SafeAreaInsetsContext)
  const [kept, setKept] = useMirror(values)
  // Ticks go through `keep` as a function of the value before, so each one builds on the last.
  const [latest, keep] = useSteps(kept, setKept)
  // Rows follow `values` and not `kept`, so an unticked row stays in place and can be ticked
  // again. A value that no node in `tree` has gets no row. The set spares a search through
  // `values` for each node.
  const paths = useMemo(() => {
    const held = new Set(values)
    return pathsWhere(tree, ({value}) => held.has(value))
  }, [tree, values])

  // The tap guard comes first, since closing uncovers what lies beneath the finger.
  function close() {
    swallowSecondTap()
    onClose()
  }

  // A path runs from the top level down to the selected node, so the last entry is the one to
  // toggle. For a1 under A the row shows a1 with A/a1 below it. The path must not be empty, or
  // reading `value` would throw.
  function row(path: CascaderOption[]) {
    const {value, label} = path[path.length - 1]
    const active = kept.includes(value)
    return (
      <CheckPress checked={active} onPress={() => keep(before => toggled(before, value))} style={styles.panelRow}>
        <View pointerEvents="none">{handleRenderIcon({active, size: 16})}</View>
        <View style={styles.panelTexts}>
          <TamoText style={[styles.panelName, {color: Theme.text1}]}>{textIn(label)}</TamoText>
          <TamoText style={[styles.panelPath, {color: Theme.text3}]}>{labelsOf(path).join('/')}</TamoText>
        </View>
      </CheckPress>
    )
  }

  return (
    <View style={styles.overlay}>
      <Pressable
        role="button"
        aria-label="收起已选中项"
        onPress={close}
        style={[StyleSheet.absoluteFill, styles.mask]}
      />
      <View role="dialog" aria-label="已选中项" style={[styles.panel, {paddingBottom: insets?.bottom}]}>
        <View style={styles.panelHeader}>
          <TamoText style={[styles.panelTitle, {color: Theme.text1}]}>已选中项</TamoText>
          <Pressable role="button" aria-label="关闭" hitSlop={8} onPress={close} style={styles.panelClose}>
            <TamoIconfont name="quxiao" size={20} color="#666" />
          </Pressable>
        </View>
        <View style={styles.list}>
          <RecyclingList
            stateless
            data={paths}
            renderItem={({item}) => row(item)}
            ListEmptyComponent={
              <View style={styles.empty}>
                <TamoText style={[styles.emptyText, {color: Theme.text3}]}>暂无选中项</TamoText>
              </View>
            }
          />
        </View>
        <View style={styles.panelFooter}>
          <TamoButton
            type="primary"
            onPress={() => {
              // Reads `latest.current` at the moment of the press, whereas `kept` is fixed to the
              // render that made this handler. The draft is handed over before `close` lets the
              // parent remove the panel.
              onConfirm(latest.current)
              close()
            }}
            style={styles.panelButton}
            textStyle={styles.panelButtonText}
          >
            确定
          </TamoButton>
        </View>
      </View>
    </View>
  )
}
