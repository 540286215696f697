/*
 * Styles a dialog's head, 75 high, and its picture, half of whose 90 stands above the edge. The
 * disc runs from -525 to 75, so its lowest point touches the container's bottom.
 */
import {StyleSheet} from 'react-native'

export const xAlertTopStyles = StyleSheet.create({
  container: {
    width: '100%',
    height: 75,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: 5,
    borderRadius: 5,
    overflow: 'hidden',
  },
  /** A disc of which the container shows only the lower arc. */
  ViewStyle: {
    position: 'absolute',
    top: -525,
    left: -170,
    width: 600,
    height: 600,
    borderRadius: 300,
    backgroundColor: '#D0E5FF',
  },
  text: {color: '#111', fontSize: 16, fontWeight: 'bold'},
  Image: {position: 'absolute', top: -45, alignSelf: 'center', width: 90, height: 90},
})
