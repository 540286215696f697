import {colors} from '@tamo/theme/constants'
import type {ComponentProps} from 'react'
import {StyleSheet, View} from 'react-native'
import {XSearchBar} from '../../components/XSearchBar'

/** The search of a selection screen, which continues its blue header. */
export const SearchBand = ({placeholder, ...bar}: ComponentProps<typeof XSearchBar>) => (
  <View style={styles.band}>
    <XSearchBar fillOpacity placeholder={placeholder || '搜索'} {...bar} />
  </View>
)

const styles = StyleSheet.create({
  band: {paddingHorizontal: 12, paddingTop: 4, paddingBottom: 10, backgroundColor: colors.primary},
})
