/*
 * Holds the frame and text box styles that Field gives its rows.
 */
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {StyleSheet} from 'react-native'

/**
 * The row's height of 46 is the text box's 44 plus a border of 1 above and below.
 */
export const codeLogin_style = StyleSheet.create({
  rows: {gap: TOKEN.space_3},
  input: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    paddingHorizontal: TOKEN.space_3,
    borderWidth: 1,
    borderColor: 'rgba(31, 33, 38, 0.10)',
    borderRadius: 6,
    backgroundColor: '#fff',
  },
  textinput: {
    flex: 1,
    minWidth: 0,
    height: 44,
    padding: 0,
    marginLeft: TOKEN.space_3,
    color: TOKEN.grey_10,
    fontSize: TOKEN.font_size_7,
  },
})
