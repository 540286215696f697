/*
 * Draws a small help glyph that opens a modal with a title and an explanation. Whether it is open
 * is kept here, so the owner has nothing to track. The confirming button and the phone's back
 * button both close it.
 */
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {TamoButton} from '../button'
import {TamoIconfontNew} from '../iconfont'
import {TamoModal} from '../modal'
import {coverStringAndNodeToNode} from '../text'
import {useLocale} from '../theme'

/** The glyph after a label, and the explanation that it opens. */
export function Tooltip({title, children}: {title: ReactNode; children: ReactNode}) {
  // The text colour is taken from the theme at each draw and laid over the fixed style.
  const {Theme} = useLocale({})
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <>
      <Pressable role="button" aria-label="说明" hitSlop={10} style={styles.glyph} onPress={() => setVisible(true)}>
        <TamoIconfontNew name="caidan-bangzhu" size={16} color={colors.textGrey} />
      </Pressable>
      <TamoModal
        isVisible={visible}
        title={title}
        showClose={false}
        style={styles.screen}
        bodyStyle={styles.body}
        onBackButtonPress={close}
      >
        {coverStringAndNodeToNode(children, [styles.text, {color: Theme.text2}])}
        <TamoButton size="xl" type="primary" square style={styles.button} onPress={close}>
          知道了
        </TamoButton>
      </TamoModal>
    </>
  )
}

/**
 * The body has a fixed width and no side margins, so it is `screen` that centres it.
 */
const styles = StyleSheet.create({
  glyph: {marginLeft: normalize(4), marginTop: normalize(2)},
  screen: {alignItems: 'center'},
  body: {width: normalize(280), marginHorizontal: 0},
  text: {fontSize: TOKEN.font_size_4, lineHeight: normalize(20)},
  button: {marginTop: normalize(20)},
})
