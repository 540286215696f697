import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {useStore} from 'zustand'
import {LayerView} from './LayerView'
import {floatingStore, hostOf, isCovering} from './store'

type UnderPopupsProps = {
  /** Of the window whose content this is; none: the app's screens. */
  host?: string
  children: ReactNode
}

/** What popups lie over. While one is open, screen readers pass this over. */
export function UnderPopups({host, children}: UnderPopupsProps) {
  const isCovered = useStore(floatingStore, ({entries, hosts}) =>
    entries.some(entry => isCovering(entry) && (!host || hostOf(entry, hosts) === host)),
  )
  return (
    <LayerView aria-hidden={isCovered} pointerEvents="box-none" style={styles.fill}>
      {children}
    </LayerView>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
