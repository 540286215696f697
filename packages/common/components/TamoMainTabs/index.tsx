import type {Route} from 'react-native-tab-view'
import {TabPages, type TabsProps} from '../XTabs/TabPages'

/** Every tab shows all children, from its first visit on: the caller changes them in `onTabChange`. */
export function TamoMainTabs<Tab extends Route>({tabs, onTabChange, children}: TabsProps<Tab>) {
  return <TabPages lazy tabs={tabs} onTabChange={onTabChange} pageAt={() => children} />
}
