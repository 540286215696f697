import {TamoIcon} from '@tamo/common/assets/icons'
import {whichPhone} from '@tamo/phone/device'
import {colors} from '@tamo/theme/constants'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from '../Button'
import {XText} from '../XText'
import {ActionSelect, type ActionSelectProps} from './ActionSelect'

export {ActionSelect}

const grey = '#86909C'

/** The card of a place, from which it is handed to a map app. With `visible` and `setVisible` the sheet is the caller's. */
export function TamoMapSelect(props: Partial<ActionSelectProps>) {
  const [open, setOpen] = useState(false)
  const {location, pointLocation, visible = open, setVisible = setOpen} = props
  return (
    <View style={styles.card}>
      <XText size16 bold>
        {location}
      </XText>
      <View style={styles.address}>
        <TamoIcon name="iconLocation" size={16} color={grey} style={styles.pin} />
        <XText style={styles.addressText}>{pointLocation}</XText>
      </View>
      <Button title="去这里" radius={100} buttonStyle={styles.button} onPress={() => setVisible(true)} />
      <ActionSelect {...props} visible={visible} setVisible={setVisible} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    // A long address makes it higher rather than pushing the button out.
    minHeight: whichPhone() === 'ios' ? 180 : 170,
    gap: 10,
    padding: 20,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
  address: {flexGrow: 1, flexDirection: 'row', gap: 4},
  pin: {marginTop: 2},
  addressText: {flex: 1, color: grey, lineHeight: 20},
  button: {height: 44},
})
