/*
 * Styles of a dropdown's translucent layer and of the full-height area within it.
 */
import {StyleSheet} from 'react-native'

export const xDropdownStyles = StyleSheet.create({
  container: {
    position: 'absolute',
    zIndex: 99,
    display: 'flex',
    flex: 1,
    width: '100%',
    height: '100%',
    backgroundColor: 'rgba(0,0,0,.3)',
  },
  height: {height: '100%'},
})
