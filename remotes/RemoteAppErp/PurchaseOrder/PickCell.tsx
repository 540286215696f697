import {TamoCell, TamoText} from '@tamo/tamo'
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

type PickCellProps = Omit<ComponentProps<typeof TamoCell>, 'value'> & {picked?: string}

/** A field that is filled on a screen of its own. What was picked there is darker than the hint. */
export const PickCell = ({picked, ...cell}: PickCellProps) => (
  <TamoCell
    {...cell}
    value={
      picked ? (
        <TamoText numberOfLines={2} style={styles.picked}>
          {picked}
        </TamoText>
      ) : (
        '请选择'
      )
    }
  />
)

const styles = StyleSheet.create({picked: {fontSize: 15, textAlign: 'right'}})
