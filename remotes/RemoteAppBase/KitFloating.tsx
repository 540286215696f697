/*
 * Shows the floating elements of a scroll view in three looks, over a list of 100 rows that gives
 * it something to scroll. `look` selects an entry of `looks`, whose props are spread onto the
 * scroll view. Changing it also changes the `key`, so React mounts a fresh scroll view instead of
 * carrying over the state of the previous look.
 */
import {PageWrapper, TamoScrollview} from '@tamo/common'
import {TamoAppProvider, TamoIconfontNew, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {type ComponentProps, useContext, useRef, useState} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

const shelves = Array.from({length: 100}, (_, index) => `${index + 1} 号货架`)

function Help() {
  const {theme} = useContext(TamoAppProvider)
  return (
    <View aria-label="客服" style={[styles.help, {backgroundColor: theme?.primary6}]}>
      <TamoIconfontNew name="tishi1" size={24} color="#fff" />
    </View>
  )
}

/**
 * `satisfies` checks each entry against the scroll view's props yet keeps the exact keys, which
 * `keyof typeof looks` relies on. `nodeWidth` 48 equals the width in `styles.help`, so change the
 * two together.
 */
const looks = {
  一列按钮: {
    floatBtns: [
      {key: '新增', icon: {name: 'add'}},
      {key: '回到顶部', icon: {name: 'line_up'}},
    ],
    floatConfig: {defaultY: 80},
  },
  单个元素: {floatNode: <Help />, defaultSide: 'left'},
  半隐藏: {floatNode: <Help />, newStyle: true, floatConfig: {nodeWidth: 48}},
} satisfies Record<string, ComponentProps<typeof TamoScrollview>>

export default function KitFloating() {
  const [look, setLook] = useState<keyof typeof looks>('一列按钮')
  const scroll = useRef<ScrollView>(null)
  // The click handler compares its argument with the '回到顶部' key from `floatBtns`, so that string
  // must stay the same in both places. Other keys are named in a toast, with '客服' standing in when
  // no key is passed.
  return (
    <PageWrapper title="悬浮按钮" theme="light-content">
      <TamoScrollview
        key={look}
        ref={scroll}
        {...looks[look]}
        style={styles.page}
        onClick={key =>
          key === '回到顶部' ? scroll.current?.scrollTo({y: 0}) : TamoToast.show(`按了${key ?? '客服'}`)
        }
      >
        <ThemeSwitch />
        <Choices among={looks} chosen={look} onChoose={setLook} />
        <TamoText grey_45 font_size_2 style={styles.note}>
          拖动按钮，松手后它会靠到较近的一边
        </TamoText>
        {shelves.map(shelf => (
          <TamoText key={shelf} style={styles.row}>
            {shelf}
          </TamoText>
        ))}
      </TamoScrollview>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {padding: 0},
  note: {padding: TOKEN.space_3},
  row: {marginBottom: 1, padding: TOKEN.space_3, backgroundColor: '#fff'},
  help: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24},
})
