import type {Route} from 'react-native-tab-view'
import {TabPages, type TabsProps} from './TabPages'

/** Each tab shows the child at its place in the list of children. */
export function XTabs<Tab extends Route>({tabs, onTabChange, children}: TabsProps<Tab>) {
  return (
    <TabPages
      tabs={tabs}
      onTabChange={onTabChange}
      swipeEnabled={false}
      animationEnabled={false}
      pageAt={index => (Array.isArray(children) ? children[index] : null)}
    />
  )
}
