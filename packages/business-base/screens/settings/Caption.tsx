import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'

/** Names the rows below it; `children` stand behind the words, such as a loading icon. */
export function Caption({title, children}: {title: string; children?: ReactNode}) {
  return (
    <View style={styles.caption}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: TOKEN.space_4,
    // Nearer to its first row than the rows are to each other.
    marginBottom: -TOKEN.space_1,
    paddingHorizontal: TOKEN.space_3,
  },
  title: {color: TOKEN.grey_45, fontSize: 13},
})
