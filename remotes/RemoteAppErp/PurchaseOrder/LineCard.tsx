/*
 * Draws one line of the purchase order as a card. Editing and the choice of a batch are left to
 * callbacks, while a removal or a new quantity goes straight to the order's store through
 * `setLine`. The amount shown is the line's own `money`, which isn't worked out here.
 */
import {handlePrice, RANGE} from '@tamo/core/numbers'
import {TamoIconfont, TamoIconfontNew, TamoNumberInputPro, TamoPrice, TamoText, TOKEN} from '@tamo/tamo'
import {colors} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {Pressable, StyleSheet, View} from 'react-native'
import {nameOf, type OrderedLine} from './lines'
import {PickCell} from './PickCell'
import {useOrder} from './useOrder'

/**
 * The callbacks get no arguments, so whoever draws the card has to bind them to its line.
 */
type LineCardProps = {line: OrderedLine; onEdit(): void; onPickBatch(): void}

/**
 * Removing doesn't take the line out here but sets its `deleted` to 1. A chosen batch that has no
 * number shows as 无批号, whereas without a batch `picked` stays undefined and `PickCell` shows its
 * hint.
 */
export function LineCard({line, onEdit, onPickBatch}: LineCardProps) {
  const {item_id, unit, price, quantity, money, batch, memo} = line
  // Selects the setter alone, so as long as that stays the same function, changes elsewhere in the
  // order don't make this hook draw the card again.
  const setLine = useOrder(order => order.setLine)
  const name = nameOf(line)
  return (
    <View role="group" aria-label={name} style={styles.card}>
      <View style={styles.head}>
        <Pressable
          role="button"
          aria-label={`修改 ${name}`}
          style={({pressed}) => [styles.texts, pressed && styles.pressed]}
          onPress={onEdit}
        >
          <TamoText semiBold font_size_4 numberOfLines={2}>
            {name}
          </TamoText>
          <TamoText font_size_2 grey_45>
            {`${handlePrice(price)} 元/${unit ?? '件'} `}
            <TamoIconfontNew name="bianji-1" size={12} color={colors.primary} />
          </TamoText>
          {memo ? (
            <TamoText font_size_2 grey_45 numberOfLines={2}>
              {`备注：${memo}`}
            </TamoText>
          ) : null}
        </Pressable>
        <Pressable
          role="button"
          aria-label={`移除 ${name}`}
          hitSlop={12}
          onPress={once(() => setLine(item_id, {deleted: 1}))}
        >
          <TamoIconfont name="shanchu" size={18} color={TOKEN.grey_45} />
        </Pressable>
      </View>
      <PickCell title="库存批次" picked={batch && (batch.batch_number ?? '无批号')} onPress={onPickBatch} />
      <View style={styles.figures}>
        <TamoNumberInputPro
          accessibilityLabel="数量"
          min={0}
          max={RANGE.MAX.QUANTITY}
          width={130}
          backgroundColor={TOKEN.grey_05}
          value={Number(quantity)}
          onChange={next => setLine(item_id, {quantity: next})}
        />
        <TamoPrice value={Number(money)} />
      </View>
    </View>
  )
}

/**
 * `overflow: 'hidden'` clips the cell in the middle and the other contents to the card's rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {borderRadius: 12, overflow: 'hidden', backgroundColor: '#fff'},
  head: {flexDirection: 'row', gap: TOKEN.space_3, padding: TOKEN.space_3, paddingBottom: 0},
  texts: {flex: 1, gap: TOKEN.space_1},
  pressed: {opacity: 0.6},
  figures: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: TOKEN.space_3},
})
