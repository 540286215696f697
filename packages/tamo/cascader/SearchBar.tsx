/*
 * Wraps the search field for the cascader; the text is held by the parent, which gets each change
 * through `onChange` and passes the new text back in.
 */
import {normalize} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'
import {TamoSearch} from '../search'
import {CASCADER_CONSTANTS} from './constants'

type SearchBarProps = {placeholder?: string; searchText: string; onChange: (text: string) => void}

/**
 * The fallback uses `||`, so an empty placeholder gives way to the default just as a missing one
 * does.
 */
export const SearchBar = ({placeholder, searchText, onChange}: SearchBarProps) => (
  <TamoSearch
    placeholder={placeholder || CASCADER_CONSTANTS.DEFAULT_PLACEHOLDER}
    inputConfig={{value: searchText}}
    onChange={onChange}
    containerStyle={styles.around}
    searchbarStyle={styles.bar}
  />
)

const styles = StyleSheet.create({
  around: {paddingHorizontal: normalize(16), paddingVertical: normalize(12)},
  bar: {borderRadius: normalize(8), backgroundColor: '#F5F5F5'},
})
