/*
 * Draws a fixed panel for the help page: a picture with a headline and two figures, and below it a
 * box for each sample suggestion. Nothing is loaded or kept in state, so the figures and samples
 * change only by an edit here.
 */
import {helpAndScalePictures} from '@tamo/common/assets/helpAndScalePictures'
import {references} from '@tamo/common/assets/references'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, StyleSheet, Text, View} from 'react-native'

const {help} = references(helpAndScalePictures)

/**
 * Each pair holds a suggestion and the line naming its senders. The suggestion is also the React
 * key of its box, so two samples must not share the same text.
 */
const samples = [
  ['地图选点的时候，定位不精准。', '来自 陈*、刘*明 等用户'],
  ['查看表格数据的时候，滑动不够顺滑。', '来自 王*芳、赵* 等用户'],
]

/** What has come of people's suggestions. */
export function Suggestions() {
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Image source={help} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.title}>落地有声</Text>
          <Text style={styles.figures}>
            本年度已实现<Text style={styles.figure}>892</Text>位用户的<Text style={styles.figure}>708</Text>个建议
          </Text>
        </View>
      </View>
      {samples.map(([suggestion, from]) => (
        <View key={suggestion} style={styles.sample}>
          <Text style={styles.suggestion}>{suggestion}</Text>
          <Text style={styles.from}>{from}</Text>
        </View>
      ))}
    </View>
  )
}

/**
 * The panel's height is fixed and `space-between` spreads the head and the boxes over it. It
 * doesn't grow with its content, so another sample or a longer text needs a larger `height`.
 */
const styles = StyleSheet.create({
  panel: {
    height: 194,
    justifyContent: 'space-between',
    marginTop: TOKEN.space_3,
    padding: TOKEN.space_3,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
  picture: {width: 40, height: 40},
  texts: {flex: 1, gap: 2},
  title: {color: TOKEN.grey_10, fontSize: 16, fontWeight: '600'},
  figures: {color: TOKEN.grey_7, fontSize: 13},
  figure: {color: TOKEN.yellow_10, fontWeight: '600'},
  sample: {gap: 2, padding: 8, borderRadius: 4, backgroundColor: TOKEN.bg},
  suggestion: {color: TOKEN.grey_10, fontSize: 14},
  from: {color: TOKEN.grey_45, fontSize: 11, textAlign: 'right'},
})
