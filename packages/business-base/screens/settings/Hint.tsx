import {EmptyBox} from '@tamo/tamo/empty-box'
import {TOKEN} from '@tamo/theme/foundation'
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

/** Stands where devices would, and says why there are none and what to do. */
export function Hint(props: Pick<ComponentProps<typeof EmptyBox>, 'tips' | 'source' | 'children'>) {
  return <EmptyBox {...props} containerStyle={styles.box} contentStyle={styles.content} />
}

const styles = StyleSheet.create({
  box: {justifyContent: 'flex-start'},
  content: {height: 'auto', marginTop: 0, paddingVertical: TOKEN.space_8},
})
