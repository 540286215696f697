import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {coverWords} from '../text'
import {Item, Sections, type SectionsHandle} from './Sections'
import {TabBar, type TabBarLooks} from './TabBar'
import type {TabKey, TabRecord} from './types'

type TamoTabsProps<Tab extends TabRecord> = TabBarLooks & {
  data: GivenList<Tab>
  /** Acts when it, `data` or the children change; in between a press may choose another tab. */
  value?: TabKey | null
  defaultValue?: TabKey | null
  onPress?: (tab: Tab) => void
  /** What stands right below the bar. */
  renderTab?(active?: NoInfer<Tab>): ReactNode
  /** The bar heads a page of sections, a `TamoTabs.Item` for each tab. */
  anchor?: boolean
  /** Of the page of sections. */
  containerStyle?: StyleProp<ViewStyle>
  /** Without effect. */
  total?: unknown
  children?: ReactNode
}

const isKey = (key?: TabKey | null): key is TabKey => (key ?? '') !== ''

export function TamoTabs<Tab extends TabRecord>({
  data: given,
  value,
  defaultValue,
  onPress,
  renderTab,
  anchor = false,
  containerStyle,
  children,
  ...looks
}: TamoTabsProps<Tab>) {
  const data = entriesIn(given)
  const sections = useRef<SectionsHandle>(null)
  const [chosen, setChosen] = useState<TabKey>()
  const tabOf = (key?: TabKey) => data.find(tab => tab.key === key)
  // The default also serves tabs that arrive late, and takes over from a chosen tab that has gone.
  const active = tabOf(chosen) ?? (isKey(defaultValue) ? tabOf(defaultValue) : data[0])
  if (active && active.key !== chosen) setChosen(active.key)

  // New sections bring `value` to bear again, as new tabs do.
  useEffect(() => {
    if (isKey(value) && tabOf(value)) setChosen(value)
  }, [value, given, children])

  if (!data.length) return null
  const press = (tab: Tab) => {
    setChosen(tab.key)
    onPress?.(tab)
    sections.current?.scrollTo(tab.key)
  }
  return (
    <>
      <TabBar {...looks} data={data} active={active} onPress={press} />
      {coverWords(renderTab?.(active))}
      {anchor && (
        <Sections ref={sections} keys={data.map(({key}) => key)} onReach={setChosen} style={containerStyle}>
          {children}
        </Sections>
      )}
    </>
  )
}
TamoTabs.displayName = 'Tab'
TamoTabs.Item = Item
