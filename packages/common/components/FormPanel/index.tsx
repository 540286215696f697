/*
 * Draws the frames that form rows share: a card with an optional header, its content box, and a
 * row that lays its children side by side. The content box indents on the left and each row on the
 * right, so the lines start 14 in and run to the card's right edge.
 */
import {colors} from '@tamo/theme/constants'
import {isValidElement, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'

type BoxProps = {containerStyle?: StyleProp<ViewStyle>; children?: ReactNode}

type FormPanelProps = BoxProps & {
  title?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  headerContainerStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

/** The white card around the rows of a form. */
export function FormPanel({
  title,
  titleStyle,
  headerContainerStyle,
  containerStyle,
  contentStyle,
  children,
}: FormPanelProps) {
  // Plain words need a `Text` around them, while an element is drawn as it is, without
  // `titleStyle`. An empty title leaves out the header with its line.
  return (
    <View style={[styles.panel, containerStyle]}>
      {title ? (
        <View style={[styles.header, headerContainerStyle]}>
          {isValidElement(title) ? (
            title
          ) : (
            <Text role="heading" style={[styles.title, titleStyle]}>
              {title}
            </Text>
          )}
        </View>
      ) : null}
      <PanelContent containerStyle={contentStyle}>{children}</PanelContent>
    </View>
  )
}

export const PanelContent = ({containerStyle, children}: BoxProps) => (
  <View style={[styles.content, containerStyle]}>{children}</View>
)

export const FormListItem = ({containerStyle, children}: BoxProps) => (
  <View style={[styles.item, containerStyle]}>{children}</View>
)

/** The thin line under a row of a form. */
export const rowRule = {borderBottomWidth: 0.5, borderBottomColor: colors.lineGrey}

/**
 * `rowRule` is copied in while the module loads, so it must be defined above this.
 */
const styles = StyleSheet.create({
  panel: {borderRadius: 12, backgroundColor: colors.white},
  header: {minHeight: 45, marginLeft: 14, paddingRight: 14, justifyContent: 'center', ...rowRule},
  title: {paddingVertical: 8, color: colors.black, fontSize: 16, fontWeight: '500'},
  content: {paddingLeft: 14},
  item: {minHeight: 44, paddingVertical: 12, paddingRight: 14, flexDirection: 'row', alignItems: 'center', ...rowRule},
})
