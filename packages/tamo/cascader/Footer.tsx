/*
 * Draws the bar below the options: the confirm button alone for a single choice, or a select-all
 * box, a count and that button for several. It has no state of its own and reads mark and count
 * from `selection` at each render. Select-all and confirm go back into the same `selection`, while
 * a press on the count asks the parent to switch the panel of selected items.
 */
import {CheckPress} from '@tamo/theme/check-press'
import {once, swallowSecondTap} from '@tamo/theme/floating'
import {Pressable, View} from 'react-native'
import {TamoButton} from '../button'
import {TamoIconfont} from '../iconfont'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {OptimizedCheckbox} from './Selectors'
import {cascaderStyles as styles} from './styles'
import type {Selection} from './useCascaderSelection'

type FooterProps = {
  selection: Selection
  multiple: boolean
  disabled: boolean
  panelOpen: boolean
  onSummaryPress: () => void
}

export function Footer({selection, multiple, disabled, panelOpen, onSummaryPress}: FooterProps) {
  const {Theme} = useLocale({})
  // The wording compares with `true` exactly, because a level that is partly selected may carry
  // the truthy mark 'mixed' and must still offer 全选.
  const {levelMark, count} = selection
  // One element serves both layouts; `confirmBeside` is added where it shares the bar with the
  // count.
  const confirm = (
    <TamoButton
      type="primary"
      disabled={disabled}
      onPress={once(() => selection.handleConfirm())}
      style={[styles.confirm, multiple && styles.confirmBeside]}
      textStyle={styles.confirmText}
    >
      确定
    </TamoButton>
  )
  if (!multiple) return <View style={styles.footer}>{confirm}</View>
  return (
    <View style={styles.footer}>
      <CheckPress checked={levelMark} disabled={disabled} onPress={selection.handleSelectAll} style={styles.selectAll}>
        <OptimizedCheckbox mark={levelMark} disabled={disabled} />
        <TamoText style={[styles.selectAllText, {color: Theme.text1}]}>
          {levelMark === true ? '全不选' : '全选'}
        </TamoText>
      </CheckPress>
      <View style={styles.footerRight}>
        <Pressable
          role="button"
          aria-expanded={panelOpen}
          disabled={disabled}
          onPress={() => {
            // Comes ahead of the toggle, which changes what is on screen while the finger may
            // still tap again.
            swallowSecondTap()
            onSummaryPress()
          }}
          style={styles.summary}
        >
          <TamoText style={[styles.summaryText, {color: Theme.text3}]}>已选</TamoText>
          <TamoText style={[styles.summaryText, {color: Theme.primary6}]}>{count}项</TamoText>
          <TamoIconfont
            aria-hidden
            name={panelOpen ? 'shouqi' : 'zhankai'}
            size={10}
            color={Theme.text1}
            style={styles.summaryGlyph}
          />
        </Pressable>
        {confirm}
      </View>
    </View>
  )
}
