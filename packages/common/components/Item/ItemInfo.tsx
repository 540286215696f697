import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle} from 'react-native'
import {ProText} from '../ProText'

type InfoProps = TextProps & {
  label?: string | null
  value?: ReactNode
  labelStyle?: StyleProp<TextStyle>
  valueStyle?: StyleProp<TextStyle>
}

type InfoEntry = InfoProps & {
  /** Drawn instead of label and value. */
  comp?: ReactNode
  hidden?: boolean | null
  /** Of the column that the entry stands in. */
  flex?: StyleProp<ViewStyle>
}

type Absent = null | undefined | false

type ItemInfoProps = {
  /** An entry is a row of its own, a list of entries one row of columns. */
  data?: (InfoEntry | Absent | (InfoEntry | Absent)[])[] | null
}

export function Info({label, value, numberOfLines = 1, style, labelStyle, valueStyle, ...text}: InfoProps) {
  return (
    <ProText {...text} numberOfLines={numberOfLines} style={[styles.info, style]}>
      {label ? <ProText style={labelStyle}>{`${label}：`}</ProText> : null}
      <ProText style={valueStyle}>{value ?? '--'}</ProText>
    </ProText>
  )
}
Info.displayName = 'Info'

function Entry({comp, hidden, flex, ...info}: InfoEntry) {
  return comp ? coverWords(comp) : <Info {...info} />
}

const isShown = (entry: InfoEntry | Absent): entry is InfoEntry => Boolean(entry && !entry.hidden)

export function ItemInfo({data}: ItemInfoProps) {
  // biome-ignore-start lint/suspicious/noArrayIndexKey: lines and columns have no name but their place
  return data?.map((line, row) => {
    if (!Array.isArray(line)) {
      return isShown(line) ? (
        <View key={row} style={styles.row}>
          <View style={styles.line}>
            <Entry {...line} />
          </View>
        </View>
      ) : null
    }
    const first = line.findIndex(isShown)
    return (
      <View key={row} style={styles.row}>
        {line.map((entry, column) =>
          isShown(entry) ? (
            <View key={column} style={[column === first ? styles.firstColumn : styles.nextColumn, entry.flex]}>
              <Entry {...entry} />
            </View>
          ) : null,
        )}
      </View>
    )
  })
  // biome-ignore-end lint/suspicious/noArrayIndexKey: lines and columns have no name but their place
}
ItemInfo.displayName = 'ItemInfo'

const styles = StyleSheet.create({
  info: {flexShrink: 1, marginTop: 3, color: colors.black, fontSize: 12},
  row: {width: '100%', flexDirection: 'row', justifyContent: 'space-between', columnGap: 8},
  line: {flex: 1},
  firstColumn: {flex: 3},
  nextColumn: {flex: 2, flexDirection: 'row-reverse'},
})
