import type {ComponentType, Context, ReactNode} from 'react'
import {type ModalProps, Modal as NativeModal, ScrollView, StyleSheet, View} from 'react-native'
import ModalHostView from 'react-native/Libraries/Modal/RCTModalHostViewNativeComponent'

// What is inside scrolls by itself, whatever the window was opened in.
const {Context: OutOfList} = NativeModal as unknown as {Context: ComponentType<{children: ReactNode}>}
const {Context: ScrollContext} = ScrollView as unknown as {Context: Context<null>}

const keepTouch = () => true

/** React Native's on an iPhone, but that it keeps its content while it isn't `visible`. */
export const LastingModal = ({
  transparent,
  presentationStyle,
  backdropColor,
  style,
  children,
  ...modal
}: ModalProps) => (
  <ModalHostView
    {...modal}
    transparent={transparent}
    presentationStyle={presentationStyle ?? (transparent ? 'overFullScreen' : 'fullScreen')}
    style={styles.host}
    onStartShouldSetResponder={keepTouch}
  >
    <OutOfList>
      <ScrollContext value={null}>
        <View
          collapsable={false}
          style={[styles.content, style, {backgroundColor: transparent ? 'transparent' : (backdropColor ?? 'white')}]}
        >
          {children}
        </View>
      </ScrollContext>
    </OutOfList>
  </ModalHostView>
)

const styles = StyleSheet.create({
  host: {position: 'absolute'},
  content: {left: 0, top: 0, flex: 1},
})
