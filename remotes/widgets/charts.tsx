// biome-ignore-all lint/suspicious/noArrayIndexKey: rows hold no state, and their labels may be missing or alike
import {colors} from '@tamo/theme/constants'
import {StyleSheet, Text, View} from 'react-native'
import Svg, {Circle, Path} from 'react-native-svg'
import {shown, sizeOf, texts} from './texts'
import type {Part} from './types'

/**
 * Height of the tallest mark. The columns and the drawn line both measure by it, which keeps the
 * dots on the line.
 */
const height = 72
/**
 * Taken by row index in Shares, for the arc and its swatch alike, so the ring can tell up to four
 * rows apart.
 */
const palette = [colors.pieFirst, colors.pieSecond, colors.pieThree, colors.pieEight]

/**
 * Scales the rows so that the largest reaches the full height: sizes 20, 50 and 10 become 28.8, 72
 * and 14.4.
 */
function heightsOf({rows}: Part) {
  // When the largest size is 0, dividing by 1 gives heights of 0 instead of NaN. Without rows the
  // maximum is -Infinity, but then nothing is divided by it.
  const top = Math.max(...rows.map(sizeOf)) || 1
  return rows.map(row => (sizeOf(row) / top) * height)
}

/** Values above and labels below the marks, in columns of equal width. */
function Columns({part, mark}: {part: Part; mark: 'bar' | 'dot'}) {
  const heights = heightsOf(part)
  return (
    <View style={styles.columns}>
      {part.rows.map(([label, value], at) => (
        <View key={at} style={styles.column}>
          <Text allowFontScaling={false} numberOfLines={1} style={styles.small}>
            {shown(value)}
          </Text>
          <View style={[styles[mark], {height: heights[at]}]}>
            {mark === 'dot' ? <View style={styles.point} /> : null}
          </View>
          <Text allowFontScaling={false} numberOfLines={1} style={[styles.small, styles.foot]}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}

export const Bars = (part: Part) => <Columns part={part} mark="bar" />

/**
 * Lays the dots of Columns over a drawn line. The drawing is as many units wide as there are rows,
 * so the middle of a column lies at its index plus 0.5. As y grows downwards, heights are taken
 * from 72: sizes 20, 50 and 10 give the points 0.5 43.2, 1.5 0 and 2.5 57.6.
 */
export function Line(part: Part) {
  const points = heightsOf(part).map((y, at) => `${at + 0.5} ${height - y}`)
  const count = points.length
  // Without points there is no path to draw and the drawing would be 0 wide; the empty columns
  // still keep the room.
  if (!count) return <Columns part={part} mark="dot" />
  // Gives M0.5 43.2L1.5 0L2.5 57.6 for the points above. The shaded area goes on from there: down
  // to the base, back to below the first point, and closed. The drawing is stretched to the full
  // width, so the stroke must be kept from scaling or its thickness would vary.
  const line = `M${points.join('L')}`
  return (
    <View>
      <View style={styles.behind}>
        <Svg width="100%" height={height} viewBox={`0 0 ${count} ${height}`} preserveAspectRatio="none">
          <Path d={`${line}V${height}H0.500Z`} fill={colors.primary} opacity={0.1} />
          <Path d={line} fill="none" stroke={colors.primary} strokeWidth={2} vectorEffect="non-scaling-stroke" />
        </Svg>
      </View>
      <Columns part={part} mark="dot" />
    </View>
  )
}

/**
 * Each row is a full circle whose dashed stroke shows a single arc: the dash is the row's share of
 * the round, and the gap is a whole round, so no second dash appears. The negative offset moves
 * the arc past the rows before it. Sizes 30 and 10 give arcs of 3/4 and 1/4, the second starting
 * at 3/4.
 */
export function Shares({rows, unit}: Part) {
  // The sum of the first rows: sum(at) is where the arc of row at begins, and sum(0) is 0.
  const sum = (count: number) => rows.slice(0, count).reduce((total, row) => total + sizeOf(row), 0)
  const total = sum(rows.length)
  // 46 is the radius of the circles below, so the two must change together. With half the stroke
  // of 14 they reach 53 of the 56 available.
  const round = 2 * Math.PI * 46
  // A total of 0 is replaced by 1, so the arcs have no length instead of being NaN.
  const arcOf = (size: number) => (size / (total || 1)) * round
  return (
    <View style={styles.shares}>
      <View style={styles.ring}>
        <Svg width={112} height={112} style={styles.arcs}>
          {rows.map((row, at) => (
            <Circle
              key={at}
              cx={56}
              cy={56}
              r={46}
              fill="none"
              stroke={palette[at]}
              strokeWidth={14}
              strokeDasharray={[arcOf(sizeOf(row)), round]}
              strokeDashoffset={-arcOf(sum(at))}
            />
          ))}
        </Svg>
        <Text allowFontScaling={false} style={styles.total}>
          {shown(total)}
        </Text>
        <Text allowFontScaling={false} style={texts.label}>
          合计({unit})
        </Text>
      </View>
      <View style={styles.legend}>
        {rows.map(([label, value], at) => (
          <View key={at} style={styles.entry}>
            <View style={[styles.swatch, {backgroundColor: palette[at]}]} />
            <Text numberOfLines={1} style={texts.name}>
              {label}
            </Text>
            <Text style={texts.value}>{shown(value)}</Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The foot of each pole in a drawing of 342 by 120; the flag rises 24 from there. The first number
 * is also the key, so it must differ from flag to flag.
 */
const flags = [
  [52, 44],
  [128, 86],
  [176, 38],
  [238, 74],
  [296, 46],
]

/**
 * Draws the same picture whatever the part holds. It fills its whole box, and what doesn't fit the
 * proportions is cut off.
 */
export const FlagMap = () => (
  <View style={styles.map}>
    <Svg width="100%" height={120} viewBox="0 0 342 120" preserveAspectRatio="xMidYMid slice">
      <Path d="M0 104C70 84 120 124 200 106S300 84 342 96V120H0Z" fill="#C5E2FF" />
      <Path d="M84 8h52v36H84zM258 0h60v18h-60zM8 62h44v22H8z" fill="#D5EFD5" />
      <Path
        d="M0 56L342 26M0 20L342 76M68 0L80 96M152 0V106M214 0L204 100M276 0L270 90"
        stroke="#fff"
        strokeWidth={5}
      />
      {flags.map(([x, y], at) => (
        <Path key={x} d={`M${x} ${y}v-24h2l15 6.500l-15 6.500v11z`} fill={at % 2 ? colors.warning : colors.primary} />
      ))}
    </Svg>
  </View>
)

/**
 * A column adds 40 to the marks, 20 for the value above and 20 for the label below. Its content
 * sits at the bottom, so the marks share a base line, and the drawing placed at top 20 covers just
 * their height. A point is raised by 3, half its height, to centre it on the line. The arcs are
 * turned by -90 degrees because a circle's stroke starts at the right, and the first share should
 * start at the top.
 */
const styles = StyleSheet.create({
  columns: {height: height + 40, flexDirection: 'row'},
  column: {flex: 1, alignItems: 'center', justifyContent: 'flex-end'},
  small: {height: 20, color: colors.blackGray, fontSize: 10, lineHeight: 16},
  foot: {paddingTop: 4, color: colors.textGrey},
  bar: {width: 16, borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: colors.primary_reduce},
  dot: {width: 6},
  point: {height: 6, marginTop: -3, borderRadius: 3, backgroundColor: colors.primary},
  behind: {position: 'absolute', top: 20, left: 0, right: 0},
  shares: {flexDirection: 'row', alignItems: 'center', gap: 20},
  ring: {width: 112, height: 112, alignItems: 'center', justifyContent: 'center'},
  arcs: {position: 'absolute', transform: [{rotate: '-90deg'}]},
  total: {color: colors.black, fontSize: 18, fontWeight: '600'},
  legend: {flex: 1, gap: 8},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 8},
  swatch: {width: 8, height: 8, borderRadius: 4},
  map: {overflow: 'hidden', borderRadius: 6, backgroundColor: '#EEF2F7'},
})
