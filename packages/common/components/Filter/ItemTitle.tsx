/*
 * Gives the filter's groups a common title style and a common frame, in which the controls stand
 * below the title. A title that isn't plain text is still drawn, but gives the frame no
 * accessibility label.
 */
import {TamoText} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'

/**
 * The caller's style comes last and so overrides the colour.
 */
export const ItemTitle = ({children, style}: {children?: ReactNode; style?: StyleProp<TextStyle>}) => (
  <TamoText font_size_6 style={[styles.title, style]}>
    {children}
  </TamoText>
)

/** A group's controls below its title, if it has one. */
export const Titled = ({title, children}: {title?: ReactNode; children: ReactNode}) => (
  <View role="group" aria-label={typeof title === 'string' ? title : undefined} style={styles.group}>
    {title ? <ItemTitle>{title}</ItemTitle> : null}
    {children}
  </View>
)

const styles = StyleSheet.create({
  title: {color: colors.black},
  group: {gap: TOKEN.space_3},
})
