/*
 * Loads the stock batches of one goods item, draws them as radio rows and reports a pressed one
 * through `onChoose`. It doesn't write to the form itself: `LineForm` sets `batch_number` there,
 * and the watched value comes back to mark the row. It therefore has to stand inside a
 * `FormProvider`.
 */
import {FormListItem, FormPanel, PageBody} from '@tamo/common'
import {CheckMark} from '@tamo/common/components/CheckBox'
import {useLoad} from '@tamo/core/requests'
import {TamoText, TOKEN} from '@tamo/tamo'
import {CheckPress} from '@tamo/theme/check-press'
import {useWatch} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {type Batch, findBatches} from './api'

/** A batch brings its own price. */
export function Batches({goodsId, onChoose}: {goodsId: number; onChoose(batch: Batch): void}) {
  const load = useLoad(findBatches, {item_id: goodsId})
  const chosen = useWatch({name: 'batch_number'})
  return (
    <FormPanel title="库存批次" containerStyle={styles.panel} contentStyle={styles.content}>
      <PageBody load={load} empty="没有库存" inline>
        {batches =>
          batches.map((batch, place) => {
            // Without `Boolean(chosen)`, the undefined number of a batch that has none would equal
            // the undefined of a form where nothing is chosen, and such a row would look checked
            // from the start.
            const checked = Boolean(chosen) && batch.batch_number === chosen
            return (
              <CheckPress
                key={`${batch.batch_number} ${batch.expire_date}`}
                role="radio"
                checked={checked}
                onPress={() => onChoose(batch)}
              >
                <FormListItem containerStyle={[styles.row, place === batches.length - 1 && styles.last]}>
                  <View style={styles.texts}>
                    <TamoText font_size_4>{batch.batch_number ?? '无批号'}</TamoText>
                    <TamoText grey_45 font_size_2>
                      {`库存 ${batch.quantity ?? '-'} ${batch.unit ?? ''} · 到期日 ${batch.expire_date ?? '-'}`}
                    </TamoText>
                  </View>
                  <CheckMark checked={checked} />
                </FormListItem>
              </CheckPress>
            )
          })
        }
      </PageBody>
    </FormPanel>
  )
}

/**
 * The panel's content has no left padding, so each row brings its own indent of 14, and `last`
 * takes the line from under the final row.
 */
const styles = StyleSheet.create({
  panel: {overflow: 'hidden'},
  content: {paddingLeft: 0},
  row: {marginLeft: 14},
  texts: {flex: 1, gap: TOKEN.space_1},
  last: {borderBottomWidth: 0},
})
