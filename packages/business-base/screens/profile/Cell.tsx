/*
 * Wraps the common cell with the look of the drawer's rows and puts an icon before the title. The
 * caller's props are spread last, so they win over the defaults set here.
 */
import {IconFont, type IconFontName} from '@tamo/common/assets/icons'
import {TamoCell, type TamoCellProps} from '@tamo/tamo/cell'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'

type CellProps = TamoCellProps & {iconName: IconFontName | ReactElement}

/**
 * Exported so that an icon passed as an element can match those drawn here from a name.
 */
export const iconLook = {size: 20, color: 'rgba(154, 155, 157, 1)'}

/** A row of the drawer's action list. */
export const Cell = ({iconName, ...cell}: CellProps) => (
  <TamoCell
    divider={false}
    style={styles.cell}
    innerStyle={styles.inner}
    titleTextStyle={styles.title}
    titleExtra={
      <View aria-hidden style={styles.icon}>
        {typeof iconName === 'string' ? <IconFont name={iconName} {...iconLook} /> : iconName}
      </View>
    }
    {...cell}
  />
)

const styles = StyleSheet.create({
  cell: {width: '100%'},
  inner: {paddingHorizontal: 16},
  title: {marginRight: 8, color: TOKEN.grey_10, fontSize: 15},
  icon: {marginRight: 6},
})
